import { FieldNumericSerializer } from './FieldNumericSerializer'
import { FieldSerializer } from './FieldSerializer'
import type { Serializer } from './Serializer'
import { SerializerType } from './SerializerType'

const classes: Partial<Record<string, new (path: string) => Serializer>> = {
  [SerializerType.FieldSerializerType]: FieldSerializer,
  [SerializerType.FieldNumericSerializerType]: FieldNumericSerializer
}

/** What reads and writes the value at a path. A kind that is unknown takes it as it is. */
export const createSerializer = (kind: string | undefined, path: string): Serializer =>
  new (classes[kind ?? ''] ?? FieldSerializer)(path)
