import { readdirSync, readFileSync } from 'node:fs'
import { dependencies } from '../package.json'

// Both come with React Native.
const { parse } = require('@babel/parser')
const { combineSchemasInFileList } = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema')

/** Where the app's types describe all that lies outside it. */
const SERVICES = 'src/platform'

interface Type {
  type: string
  /** What stands inside one that may be null. */
  typeAnnotation?: Type
}

interface Value {
  name: string
  optional?: boolean
  typeAnnotation: Type
}

interface Description {
  moduleName?: string
  spec?: { methods: { name: string; typeAnnotation: { params: Value[]; typeAnnotation?: { params: Value[] } } }[] }
  components?: Record<string, { props: Value[] }>
}

/** What the operations of native modules take, by names such as "ToastAndroid.show". */
const operations = new Map<string, Value[]>()
/** What native views take, by names such as "RNSScreen.enabled". */
const properties = new Map<string, Value>()

readPackages()
for (const name of readdirSync(SERVICES).filter(name => name.endsWith('.ts'))) readShell(name)

/** The native half of a package is made from the same descriptions. */
function readPackages() {
  const folders = Object.keys(dependencies).flatMap(name => {
    const { codegenConfig = [] } = JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8'))
    const libraries: { jsSrcsDir: string }[] = [codegenConfig.libraries ?? codegenConfig].flat()
    return libraries.map(({ jsSrcsDir }) => `node_modules/${name}/${jsSrcsDir}`)
  })
  const { modules } = combineSchemasInFileList(folders, 'android', /IOS\.js$/, 'phone')
  for (const { moduleName, spec, components = {} } of Object.values<Description>(modules)) {
    for (const { name, typeAnnotation } of spec?.methods ?? []) {
      operations.set(`${moduleName}.${name}`, (typeAnnotation.typeAnnotation ?? typeAnnotation).params)
    }
    for (const [view, { props }] of Object.entries(components)) {
      for (const property of props) properties.set(`${view}.${property.name}`, property)
    }
  }
}

interface Member {
  key: { name: string }
  parameters?: (Omit<Value, 'typeAnnotation'> & { typeAnnotation: { typeAnnotation: Type } })[]
  typeAnnotation: { typeAnnotation: { members?: Member[] } }
}

/** The modules of the app's own shell, as the app's types describe them. */
function readShell(file: string) {
  const source = readFileSync(`${SERVICES}/${file}`, 'utf8')
  const { program } = parse(source, { sourceType: 'module', plugins: ['typescript'] })
  const add = (module: string, members: Member[]) => {
    for (const { key, parameters, typeAnnotation } of members) {
      const values = parameters?.map(value => ({ ...value, typeAnnotation: value.typeAnnotation.typeAnnotation }))
      if (values) operations.set(`${module}.${key.name}`, values)
      add(key.name, typeAnnotation.typeAnnotation.members ?? [])
    }
  }
  for (const { declaration } of program.body) {
    if (declaration?.type === 'TSInterfaceDeclaration') add(`NBNative${declaration.id.name}`, declaration.body.body)
  }
}

export const operationsOf = (module: string) =>
  [...operations.keys()].filter(name => name.startsWith(`${module}.`)).map(name => name.slice(module.length + 1))

/** Types have names such as "StringTypeAnnotation" there, and "TSStringKeyword" here. */
const KINDS: [RegExp, string][] = [
  [/^(TS)?String(Type|Keyword)/, 'string'],
  [/^(TS)?(Number|Double|Float|Int32)(Type|Keyword)/, 'number'],
  [/^(TS)?Boolean(Type|Keyword)/, 'boolean'],
  [/^(TS)?Array/, 'array'],
  [/^(TS)?Function/, 'function'],
  [/^(Generic)?Object|^TypeAlias|^TSTypeLiteral/, 'object'],
]

const kindOf = (value: unknown) => (value === null ? 'null' : Array.isArray(value) ? 'array' : typeof value)

function findFault({ name, optional, typeAnnotation }: Value, value: unknown): string | undefined {
  const { type } = typeAnnotation.typeAnnotation ?? typeAnnotation
  const mayBeNull = optional || typeAnnotation.type === 'NullableTypeAnnotation'
  const wanted = KINDS.find(([pattern]) => pattern.test(type))?.[1]
  if (!wanted || kindOf(value) === wanted || (mayBeNull && value == null)) return undefined
  return `${name} is ${kindOf(value)}, not ${wanted}`
}

/** What Android would refuse. It wants every argument, also those that may be null. */
export function findWrongArgument(operation: string, args: unknown[]): string | undefined {
  const values = operations.get(operation)
  if (!values) return undefined
  if (values.length !== args.length) return `${args.length} arguments in place of ${values.length}`
  return values.map((value, index) => findFault(value, args[index])).find(Boolean)
}

export const findWrongProperty = (view: string, given: object): string | undefined =>
  Object.entries(given)
    .map(([name, value]) => {
      const property = properties.get(`${view}.${name}`)
      return property && findFault({ ...property, optional: true }, value)
    })
    .find(Boolean)
