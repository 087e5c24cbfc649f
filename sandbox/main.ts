import { Sandbox } from './Sandbox'

const address = await new Sandbox().listen(Number(process.argv[2]))
console.log(`Stand-in backend at ${address}`)
