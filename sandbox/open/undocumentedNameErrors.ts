import type { GraphQLError, GraphQLSchema, TypeNode, ValidationRule } from 'graphql'
import { openNames } from './names'

/** Returns an error for each name in the query that a real service may not know (see `openNames`). */
export async function undocumentedNameErrors(
  schema: GraphQLSchema,
  source: string,
  path: string,
  { types = [], lacks = [] } = openNames[path] ?? {}
): Promise<readonly GraphQLError[]> {
  const { GraphQLError, getNamedType, parse, specifiedScalarTypes, validate } = await import('graphql')
  const known = new Set([...types, ...specifiedScalarTypes.map(({ name }) => name)])
  const missing = new Set(lacks)

  const rule: ValidationRule = context => {
    const reportError = (text: string) => context.reportError(new GraphQLError(text))
    const checkType = (name?: string) => {
      if (name && !known.has(name)) reportError(`Unknown type "${name}".`)
    }
    const checkName = (name: string) => {
      if (missing.has(name)) reportError(`Unknown name "${name}".`)
    }
    return {
      VariableDefinition: ({ type }) => checkType(nameOf(type)),
      FragmentDefinition: ({ typeCondition }) => checkType(typeCondition.name.value),
      InlineFragment: ({ typeCondition }) => checkType(typeCondition?.name.value),
      Field: ({ name }) => checkName(`${context.getParentType()?.name}.${name.value}`),
      Argument: ({ name }) =>
        checkName(`${context.getParentType()?.name}.${context.getFieldDef()?.name}.${name.value}`),
      ObjectField: ({ name }) => checkName(`${getNamedType(context.getParentInputType())?.name}.${name.value}`)
    }
  }
  try {
    return validate(schema, parse(source), [rule])
  } catch {
    // Ignore syntax errors here, because the service reports them itself.
    return []
  }
}

const nameOf = (type: TypeNode): string => (type.kind === 'NamedType' ? type.name.value : nameOf(type.type))
