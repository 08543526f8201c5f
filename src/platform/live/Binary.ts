/** Bytes of one value; of one character for the texts, objects and lists, which have a length in front. */
export const Type = {
  Int8: 1,
  Uint8: 1,
  Int16: 2,
  Uint16: 2,
  Int32: 4,
  Uint32: 4,
  Float32: 4,
  Float64: 8,
  Boolean: 1,
  String8: 1,
  String16: 2,
  String32: 4,
  Object8: 1,
  Object16: 2,
  Object32: 4,
  Array8: 1,
  Array16: 2,
  Array32: 4,
} as const;

type TypeName = keyof typeof Type;
/**
 * Leaves the names that complete a DataView method, such as `getInt16` or `setFloat64`, on which
 * Writer and Reader rely.
 */
type NumberName = Exclude<TypeName, 'Boolean' | `${'String' | 'Object' | 'Array'}${number}`>;
/** The name of a type or of a registered schema, `singleArray` of one, a schema for each field, or for each place. */
export type Schema = string | readonly Schema[] | { readonly [field: string]: Schema };

const SINGLE_ARRAY = 'SingleArray:';
/**
 * Bytes of the length in front of texts, JSON and lists. It is a Uint16, so LONGEST is the most
 * that it can count.
 */
const LENGTH = 2;
const LONGEST = 0xffff;
/**
 * DataView takes big-endian order when this is left out, so Writer and Reader must both pass it.
 */
const LITTLE_ENDIAN = true;
const protos = new Map<string, Schema>();

/** A list whose entries all have one schema, given by name. */
export const singleArray = (element: string): string => SINGLE_ARRAY + element;

/**
 * A second schema under the same name replaces the first. Names in Type are matched before this
 * map is asked.
 */
export function registerProto(name: string, schema: Schema): void {
  protos.set(name, schema);
}

export function registerProtoMap(schemas: Readonly<Record<string, Schema>>): void {
  for (const [name, schema] of Object.entries(schemas)) registerProto(name, schema);
}

export const protoToJson = (): string => JSON.stringify(Object.fromEntries(protos));

/**
 * The buffer can't grow, so `sizeOf` and `write` must agree on the bytes of every value.
 */
export function encode(schema: Schema, value: unknown): ArrayBuffer {
  const writer = new Writer(sizeOf(schema, value));
  write(writer, schema, value);
  return writer.getBuffer();
}

export const decode = (schema: Schema, buffer: ArrayBuffer): unknown => read(new Reader(buffer), schema);

/** What stands behind a name, down to a type. */
function resolve(schema: Schema): Schema {
  // Stops at a type, a list marker or a schema with parts; any other name is looked up again, so
  // one registered name may stand for another.
  if (typeof schema !== 'string' || schema.startsWith(SINGLE_ARRAY) || schema in Type) return schema;
  const known = protos.get(schema);
  if (known === undefined) throw new Error("'proto' is bad");
  return resolve(known);
}

const elementOf = (schema: string): Schema => resolve(schema.slice(SINGLE_ARRAY.length));
const widthOf = (type: TypeName): 1 | 2 | 4 => Type[type] as 1 | 2 | 4;
const isText = (type: string): boolean => type.startsWith('String');
const isJson = (type: string): boolean => /^(Object|Array)\d/.test(type);
const jsonOf = (value: unknown): string => (isEmpty(value) ? '' : JSON.stringify(value));
/**
 * An empty object or list becomes an empty text, which costs just the two bytes of its length;
 * `read` turns it back into `{}` or `[]`.
 */
const isEmpty = (value: unknown): boolean => !value || Object.keys(value).length === 0;
const textOf = (type: string, value: unknown): string => {
  if (isJson(type)) return jsonOf(value);
  return typeof value === 'string' ? value : '';
};

type Fields = Readonly<Record<string, unknown>>;
type Visit = (schema: Schema, value: unknown) => void;

/** Calls `visit` for the parts of a value; false when it has none. */
function eachPart(schema: Schema, value: unknown, visit: Visit): boolean {
  if (typeof schema === 'string') {
    if (!schema.startsWith(SINGLE_ARRAY)) return false;
    // A missing list counts as an empty one, as it does where `write` puts the length.
    for (const one of (value ?? []) as unknown[]) visit(elementOf(schema), one);
  } else for (const [key, one] of Object.entries(schema)) visit(resolve(one), (value as Fields | undefined)?.[key]);
  return true;
}

/**
 * A hero { name: '齿轮', level: 7, isOpen: true } with a String16, a Uint8 and a Boolean takes (2 +
 * 2 * 2) + 1 + 1 = 8 bytes.
 */
function sizeOf(unresolved: Schema, value: unknown): number {
  const schema = resolve(unresolved);
  let size = typeof schema === 'string' && schema.startsWith(SINGLE_ARRAY) ? LENGTH : 0;
  const hasParts = eachPart(schema, value, (one, part) => {
    size += sizeOf(one, part);
  });
  if (hasParts) return size;
  const type = schema as TypeName;
  // Counts UTF-16 units, not visible characters, just as `setText` writes them.
  return isText(type) || isJson(type) ? LENGTH + textOf(type, value).length * Type[type] : Type[type];
}

function write(writer: Writer, unresolved: Schema, value: unknown): void {
  const schema = resolve(unresolved);
  // The length of a list has to stand before its entries, because `read` needs it to know how many
  // follow.
  if (typeof schema === 'string' && schema.startsWith(SINGLE_ARRAY))
    writer.setLength(((value ?? []) as unknown[]).length);
  if (eachPart(schema, value, (one, part) => write(writer, one, part))) return;
  const type = schema as TypeName;
  if (isText(type) || isJson(type)) writer.setText(textOf(type, value), widthOf(type));
  else if (type === 'Boolean') writer.setBoolean(!!value);
  else writer.setNumber(type as NumberName, Number(value ?? 0));
}

/**
 * Field names aren't in the bytes: values are taken in the order of the schema's entries, the same
 * order in which `eachPart` hands them to `write`. Both sides therefore need the same schema with
 * its fields in the same order.
 */
function read(reader: Reader, unresolved: Schema): unknown {
  const schema = resolve(unresolved);
  if (Array.isArray(schema)) return schema.map((one) => read(reader, one));
  if (typeof schema === 'object')
    return Object.fromEntries(Object.entries(schema).map(([field, one]) => [field, read(reader, one)]));
  if (schema.startsWith(SINGLE_ARRAY)) {
    const element = elementOf(schema);
    return Array.from({ length: reader.getLength() }, () => read(reader, element));
  }
  const type = schema as TypeName;
  if (isText(type)) return reader.getText(widthOf(type));
  // The empty text isn't valid JSON, so the type decides what it stands for. Null written as
  // Object8 thus comes back as `{}`.
  if (isJson(type)) return JSON.parse(reader.getText(widthOf(type)) || (type.startsWith('Array') ? '[]' : '{}'));
  return type === 'Boolean' ? reader.getBoolean() : reader.getNumber(type as NumberName);
}

const UNSIGNED = { 1: 'Uint8', 2: 'Uint16', 4: 'Uint32' } as const;

class Writer {
  private readonly view: DataView<ArrayBuffer>;
  private at = 0;

  constructor(size: number) {
    this.view = new DataView(new ArrayBuffer(size));
  }

  getBuffer(): ArrayBuffer {
    return this.view.buffer;
  }

  setNumber(type: NumberName, value: number): void {
    // DataView throws when a value would pass the end of the buffer, but integers out of range
    // wrap: 300 as Uint8 is stored as 44.
    this.view[`set${type}`](this.at, value, LITTLE_ENDIAN);
    this.at += Type[type];
  }

  setBoolean(value: boolean): void {
    this.setNumber('Uint8', Number(value));
  }

  setLength(length: number): void {
    if (length > LONGEST) throw new Error(`${length} is too long`);
    this.setNumber('Uint16', length);
  }

  /** `width` is that of a character. */
  setText(text: string, width: 1 | 2 | 4): void {
    this.setLength(text.length);
    // Each unit is cut to `width` bytes, so a width of 1 keeps codes up to 255 only.
    for (let i = 0; i < text.length; i++) this.setNumber(UNSIGNED[width], text.charCodeAt(i));
  }
}

class Reader {
  private readonly view: DataView;
  private at = 0;

  constructor(buffer: ArrayBuffer) {
    this.view = new DataView(buffer);
  }

  getNumber(type: NumberName): number {
    const value = this.view[`get${type}`](this.at, LITTLE_ENDIAN);
    this.at += Type[type];
    return value;
  }

  getBoolean(): boolean {
    return this.getNumber('Uint8') !== 0;
  }

  getLength(): number {
    return this.getNumber('Uint16');
  }

  getText(width: 1 | 2 | 4): string {
    // Array.from runs its callback in order, and each call moves `at` on by one character.
    return Array.from({ length: this.getLength() }, () => String.fromCharCode(this.getNumber(UNSIGNED[width]))).join(
      '',
    );
  }
}
