// Writes the TypeScript types of every message beside the schema: `npm run messages`.
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import protobuf from 'protobufjs';

const file = (name: string) => fileURLToPath(new URL(`../content/proto/${name}`, import.meta.url));

const HEAD = `// Written by \`npm run messages\` from merged.proto: change that file, not this one.

/** What a sender fills in: any of the message's fields, and its required ones always. */
export type Draft<Message> = Pick<Message, RequiredField<Message>> & {
  [Field in keyof Message]?: DraftValue<Message[Field]> | undefined;
};
type DraftValue<Value> = Value extends (infer Element)[]
  ? readonly DraftValue<Element>[]
  : Value extends object
    ? Draft<Value>
    : Value;
type RequiredField<Message> = {
  [Field in keyof Message]: null extends Message[Field] ? never : Message[Field] extends unknown[] ? never : Field;
}[keyof Message];
`;

const PLAIN: Record<string, string> = {
  uint32: 'number',
  int32: 'number',
  sint32: 'number',
  double: 'number',
  bool: 'boolean',
  string: 'string',
};

const isEnum = (item: protobuf.ReflectionObject): item is protobuf.Enum => item instanceof protobuf.Enum;
const isMessage = (item: protobuf.ReflectionObject): item is protobuf.Type => item instanceof protobuf.Type;
const nameOf = (item: protobuf.ReflectionObject) => item.fullName.replace('.msg.', '');

function fieldType(field: protobuf.Field): string {
  const type = field.resolvedType ? nameOf(field.resolvedType) : PLAIN[field.type];
  if (!type) throw new Error(`${field.fullName} is of type ${field.type}, which has no counterpart here`);
  return field.repeated ? `${type}[]` : field.required ? type : `${type} | null`;
}

/** The lines of an object literal that holds the enumerations within a message. Messages without any are left out. */
function values(item: protobuf.Enum | protobuf.Type): string[] {
  const lines = isEnum(item)
    ? Object.entries(item.values).map(([name, value]) => `${name}: ${value},`)
    : item.nestedArray.filter((nested) => isEnum(nested) || isMessage(nested)).flatMap(values);
  return lines.length ? [`${item.name}: {`, ...lines, '},'] : [];
}

function types(item: protobuf.ReflectionObject, prefix = ''): string[] {
  if (isEnum(item)) return [`${prefix}type ${item.name} = (typeof ${nameOf(item)})[keyof typeof ${nameOf(item)}];`];
  if (!isMessage(item)) return [];
  const fields = item.fieldsArray.map((field) => `${field.name}: ${fieldType(field)};`);
  const nested = item.nestedArray.flatMap((inner) => types(inner));
  return [
    ...(fields.length ? [`${prefix}interface ${item.name} {`, ...fields, '}'] : [`${prefix}interface ${item.name} {}`]),
    ...(nested.length ? [`${prefix}${prefix ? 'declare ' : ''}namespace ${item.name} {`, ...nested, '}'] : []),
  ];
}

function messagesWithin(space: protobuf.NamespaceBase): protobuf.Type[] {
  return space.nestedArray.filter(isMessage).flatMap((message) => [message, ...messagesWithin(message)]);
}

function indent(lines: string[]): string {
  let depth = 0;
  return lines
    .map((line) => {
      if (line.startsWith('}')) depth--;
      const indented = '  '.repeat(depth) + line;
      if (line.endsWith('{')) depth++;
      return indented;
    })
    .join('\n');
}

/** Returns the text of messages.ts for a schema. */
export function messageTypes(schema: string): string {
  const { root } = protobuf.parse(schema, { keepCase: true });
  root.resolveAll();
  const space = root.lookup('msg') as protobuf.Namespace;
  const blocks = space.nestedArray.map((item) => {
    const [first, ...rest] = isEnum(item) || isMessage(item) ? values(item) : [];
    const object = first ? [`export const ${item.name} = {`, ...rest.slice(0, -1), '} as const;'] : [];
    return indent([...object, ...types(item, 'export ')]);
  });
  const map = messagesWithin(space).map((message) => {
    const name = nameOf(message);
    return `${name.includes('.') ? `'${name}'` : name}: ${name};`;
  });
  blocks.push(indent(['/** Every message by its name in the schema. */', 'export interface Messages {', ...map, '}']));
  return `${HEAD}\n${blocks.join('\n\n')}\n`;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  writeFileSync(file('messages.ts'), messageTypes(readFileSync(file('merged.proto'), 'utf8')));
}
