/*
 * Listens on the port given as first argument and prints the address.
 */
import { Sandbox } from './Sandbox'

new Sandbox().listen(Number(process.argv[2])).then(address => console.log(`Stand-in backend at ${address}`))
