import { action, comparer, makeObservable, observable, runInAction } from 'mobx'
import { NOOP } from '../../../base/constants/common'
import { createSerializer } from '../record/createSerializer'
import type { ListingRecord } from '../record/ListingRecord'
import { addressOf } from '../record/location'
import { isFilled, read } from '../record/paths'
import type { AddressRecord } from '../record/Serializer'
import type { Attribute } from '../rules/attributes/Attribute'
import { createAttribute } from '../rules/attributes/createAttribute'
import { FieldType, ReferenceDataCodeType, TypeOfAttributes } from '../rules/kinds'
import { createFormatter } from '../rules/options/createFormatter'
import { createReferenceData } from '../rules/options/createReferenceData'
import type { Option } from '../rules/options/ReferenceData'
import type { FieldRule, RuleSet } from '../rules/RuleSet'
import { createValidation } from '../rules/validation/createValidation'
import type { Validation } from '../rules/validation/Validation'
import type { Editor } from './Editor'
import { FieldChecks } from './FieldChecks'
import { type Attributes, allOf, FieldRecord, findRecord } from './FieldRecord'
import type { Screen } from './Screen'

export interface FieldError {
  /** Empty when there is none any more. */
  message: string
  validationTag?: string
}

/** Their options are read again when the value that they depend on has changed. */
const dependent = new Set<string>([
  ReferenceDataCodeType.DependentOnParent,
  ReferenceDataCodeType.Field,
  ReferenceDataCodeType.CommercialListingType,
  ReferenceDataCodeType.GeoDistricts,
  ReferenceDataCodeType.GeoAreas,
  ReferenceDataCodeType.LimitedFloors
])

/** Options that were read for a field, and what they depend on. */
interface Update {
  record: FieldRecord
  parent: unknown
  data: Option[]
}

/** A step of the editor with the fields that the rule set gives it. */
export class DataScreen {
  fieldTags: string[] = []
  fields: FieldRecord[] = []
  /** By the names of the fields, in the order in which they came. */
  readonly errors = observable.map<string, FieldError>()
  /** Found by the location step. */
  propertyAddresses: AddressRecord[] = []
  hasUnsavedData = false
  readonly prevParentValue = new Map<string, unknown>()
  readonly checks = new FieldChecks(this)
  /** Scrolls to it, while the step is drawn. */
  showFirstError: () => void = NOOP
  private refreshes = 0

  constructor(
    readonly editor: Editor,
    readonly step: Screen
  ) {
    makeObservable(this, {
      fieldTags: observable.ref,
      fields: observable.ref,
      propertyAddresses: observable.ref,
      hasUnsavedData: observable,
      attributeAction: action,
      setError: action,
      clearFields: action
    })
  }

  get appStateStore() {
    return this.editor.appStateStore
  }

  /** Whether a field of this step has an error. */
  get hasErrors(): boolean {
    return [...this.errors.values()].some(({ message }) => message !== '')
  }

  getFieldTags(listing: ListingRecord, config: RuleSet): string[] {
    const tags = config.steps[this.step]
    return typeof tags === 'function' ? tags(listing) : tags
  }

  /** Brings the fields in line with the listing and the rules. Changes nothing when a newer refresh has begun. */
  async showFields(): Promise<void> {
    this.refreshes += 1
    const { refreshes } = this
    const { editor } = this
    const { opening } = editor
    await editor.rulesAreThere
    const { listing, config } = editor
    const fieldTags = this.getFieldTags(listing, config)
    if (fieldTags.length === 0) return
    const isFresh = this.fields.length === 0
    const last = fieldTags.at(-1)
    const records = await Promise.all(fieldTags.map(tag => this.createField(tag, undefined, last, isFresh)))
    const fields = records.filter(record => record !== undefined)
    const updates = await Promise.all(fields.map(record => this.updateReferenceDataOnParentChange(record)))
    if (opening.isOver || refreshes !== this.refreshes) return
    // Nobody tells a step without fields that the listing has changed.
    if (isFresh && listing !== editor.listing) return this.showFields()
    runInAction(() => {
      for (const update of updates) if (update) this.take(update)
      for (const record of allOf(fields)) {
        this.checkAttributes(record, Object.values(record.attributes), editor.listing)
      }
      this.fieldTags = fieldTags
      // After most changes they are the same: the form need not be drawn again.
      if (comparer.shallow(fields, this.fields)) return
      this.fields = fields
      for (const name of [...this.errors.keys()]) if (!this.getRecord(name)) this.errors.delete(name)
    })
  }

  /** The field's record; one that the step has already is kept, unless all are to be made anew. */
  async createField(tag?: string, rule?: FieldRule, last?: string, isFresh = false): Promise<FieldRecord | undefined> {
    const known = !isFresh && tag && this.fields.find(record => record.tag === tag)
    if (known) return known
    const { editor } = this
    const { config } = editor
    const field = tag ? config.fieldsMap[tag] : rule
    if (!field) return undefined
    const { referenceDataCode: code, referenceDataCodeType: codeType, referenceDataParentCode: parent } = field
    const referenceData =
      code && codeType ? createReferenceData(code, parent, editor.appStateStore, codeType) : undefined
    const parentValue = parent && read(editor.listing, parent)
    const data = await referenceData?.getOptions(editor.listing)
    const childrens =
      field.children && (await Promise.all(field.children.map(each => this.createField(undefined, each))))
    const { name: kind, field: path } = field.serializer ?? {}
    const record = new FieldRecord(field, {
      tag,
      isLast: tag !== undefined && tag === last,
      serializer: path === undefined ? undefined : createSerializer(kind, path),
      validations: (field.validations ?? []).flatMap(each => createValidation(config.validationMap[each], each) ?? []),
      attributes: attributesOf(field, config),
      formatter: createFormatter(field.formatter),
      referenceData,
      data,
      childrens: childrens?.filter(child => child !== undefined)
    })
    if (parent) this.prevParentValue.set(record.name, parentValue)
    record.lastRead = record.serializer?.deserialize(editor.listing, field.defaultValue)
    record.value = record.lastRead
    return record
  }

  /** Reads the options again when what they depend on is another value now; `showFields` puts them into the record. */
  async updateReferenceDataOnParentChange(record: FieldRecord): Promise<Update | undefined> {
    const { referenceData, name } = record
    if (!referenceData?.parentCode || !dependent.has(referenceData.codeType)) return undefined
    const { listing } = this.editor
    const parent = read(listing, referenceData.parentCode)
    if (comparer.structural(parent, this.prevParentValue.get(name))) return undefined
    return { record, parent, data: await referenceData.getOptions(listing) }
  }

  private take({ record, parent, data }: Update) {
    this.prevParentValue.set(record.name, parent)
    record.data = data
  }

  /** What the attributes say of the field. Later ones act after earlier ones. */
  checkAttributes(
    record: FieldRecord,
    attributes: readonly (Attribute | Attribute[] | undefined)[],
    listing: ListingRecord
  ): void {
    for (const attribute of attributes.flat()) {
      if (!attribute) continue
      if (attribute.is === TypeOfAttributes.ListingLocations && attribute.value === true) {
        record.data = this.optionsOfAddresses(record, listing)
      }
      const isValid = attribute.isValid(undefined, listing, record.data)
      const { type, value, fields } = (isValid ? attribute.onSuccess : attribute.onAction) ?? {}
      if (type) this.attributeAction(record, type, value, fields)
      else if (isValid) this.attributeAction(record, FieldType.Reset, undefined)
    }
  }

  private optionsOfAddresses({ formatter, value }: FieldRecord, listing: ListingRecord): Option[] {
    const { locale } = this.appStateStore
    const own = value as string
    const current = addressOf(listing, this.propertyAddresses)
    if (this.propertyAddresses.length === 0) {
      return [{ code: own, description: formatter.format(listing, undefined, locale) }]
    }
    return this.propertyAddresses.map(address => ({
      code: (address === current ? own : address.external_id) ?? address.postal_code ?? '',
      description: formatter.format(listing, address, locale)
    }))
  }

  attributeAction(record: FieldRecord, type: FieldType, value: unknown, names: readonly string[] = []): void {
    if (type === FieldType.Reset) record.isVisible = true
    else if (type === FieldType.Hidden) {
      record.isVisible = !value
      if (value) this.setError(record.name, '')
    } else if (type === FieldType.Editable) record.isEditable = Boolean(value)
    else if (type === FieldType.ResetError && value) {
      for (const name of names) this.setError(name === 'self' ? record.name : name, '')
    }
  }

  setError(name: string, message: string, validation?: Validation): void {
    // The first error is looked for in the order in which they came.
    if (message && !this.errors.get(name)?.message) this.errors.delete(name)
    if (message || this.errors.has(name)) {
      this.errors.set(name, { message, validationTag: validation?.validationTag })
    }
  }

  getRecord(name: string): FieldRecord | undefined {
    return findRecord(this.fields, name)
  }

  /** The agent has given a field another value: it goes into the listing, and all other fields follow. */
  change(record: FieldRecord, value: unknown): void {
    // Tapping on what is chosen already is no change; some serializers would drop other values for it.
    if (comparer.structural(record.value, value)) return
    const { editor, propertyAddresses } = this
    runInAction(() => {
      const write = () => editor.edit(listing => record.serializer?.serialize(listing, value, propertyAddresses))
      // What is typed passes through many other values.
      if (record.data && record.serializer) {
        editor.switchAnswer(record.serializer.fieldName, record.value, value, write)
      } else write()
      record.lastRead = record.serializer?.deserialize(editor.listing)
      this.assignValue(record.name, value)
    })
    this.checks.editing(record)
  }

  /** Puts what the agent typed into the field's record; `change` has written it into the listing. */
  assignValue(name: string, value: unknown): void {
    const record = this.getRecord(name)
    if (record) record.value = value
    this.hasUnsavedData = true
    this.editor.refreshFields()
  }

  /** The agent has left the field: it shows its answer as it will be saved. */
  settle(record: FieldRecord): void {
    if (isFilled(record.lastRead)) runInAction(() => Object.assign(record, { value: record.lastRead }))
  }

  changeFieldData<K extends 'value' | 'isVisible' | 'isEditable' | 'data'>(
    name: string,
    member: K,
    value: FieldRecord[K]
  ): void {
    this.changeFieldsData([name], member, value)
  }

  changeFieldsData<K extends 'value' | 'isVisible' | 'isEditable' | 'data'>(
    names: readonly string[],
    member: K,
    value: FieldRecord[K]
  ): void {
    runInAction(() => {
      for (const name of names) {
        const record = this.getRecord(name)
        if (record) record[member] = value
      }
    })
    void this.showFields().catch(() => {})
  }

  /** Shows what the serializers read now. What was typed stays, unless the listing says otherwise by now. */
  refreshValues(): void {
    const { listing } = this.editor
    runInAction(() => {
      for (const record of allOf(this.fields)) {
        let value = record.serializer?.deserialize(listing)
        // What another change has dropped begins anew; what the agent has emptied stays empty.
        if (!isFilled(value) && isFilled(record.lastRead)) {
          value = record.serializer?.deserialize(listing, record.field.defaultValue)
        }
        if (comparer.structural(value, record.lastRead)) continue
        record.lastRead = value
        if (comparer.structural(value, record.value)) continue
        record.value = value
        // It was said of the former one.
        this.setError(record.name, '')
      }
    })
  }

  /** Judges the whole step, also one that was never drawn; waits for checks that ask a server. */
  async validateBeforeSave(): Promise<boolean> {
    const { opening } = this.editor
    let awaited: number
    do {
      awaited = this.refreshes + 1
      await this.showFields()
      // A refresh that was overtaken has left the former fields.
    } while (awaited !== this.refreshes && !opening.isOver)
    // Without its fields, a step would be in order.
    return !opening.isOver && this.validate(this.fields)
  }

  async validate(records: readonly FieldRecord[]): Promise<boolean> {
    return this.checks.all(allOf(records.filter(({ isVisible }) => isVisible)))
  }

  save(): Promise<boolean> {
    return this.validateBeforeSave()
  }

  clearFields(): void {
    this.refreshes += 1
    for (const { checkTimer } of allOf(this.fields)) clearTimeout(checkTimer)
    this.fieldTags = []
    this.fields = []
    this.errors.clear()
    this.prevParentValue.clear()
    this.propertyAddresses = []
    this.hasUnsavedData = false
  }

  /** Called when the opening ends. Whoever adds state to a step empties it here, too. */
  dismiss(): void {
    this.clearFields()
  }
}

function attributesOf({ attributes = [] }: FieldRule, { attributesMap }: RuleSet): Attributes {
  const found: Attributes = {}
  for (const tag of attributes) {
    const attribute = createAttribute(attributesMap[tag])
    if (!attribute?.is) continue
    const others = found[attribute.is]
    found[attribute.is] = others ? [others, attribute].flat() : attribute
  }
  return found
}
