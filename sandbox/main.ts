import { Sandbox } from './Sandbox'

const sandbox = new Sandbox()
sandbox.reportDelay = 300
sandbox.listen(Number(process.argv[2])).then(address => console.log(`Stand-in backend at ${address}`))
