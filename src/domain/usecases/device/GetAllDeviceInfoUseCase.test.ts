/*
 * Compares the whole description of the simulated phone with fixed values; only the id is matched
 * by its pattern.
 */
import { firstValueFrom } from 'rxjs'
import { resolve, startApp } from '@/testing/startApp'

test('the phone is described in full, with a new id each time', async () => {
  await startApp({ languages: ['pt-BR'] })
  const describe = () => firstValueFrom(resolve('GetAllDeviceInfoUseCase').call())
  // The two calls run one after the other, each with a subscription of its own.
  const [first, second] = [await describe(), await describe()]
  expect(first).toEqual({
    appId: 'com.fernplay.app',
    locale: 'pt_BR',
    uuid: expect.stringMatching(/^[0-9a-f]{8}-/),
    deviceType: 'Handset',
    manufacturer: 'Simulated',
    model: 'Browser Phone',
    osName: 'Android',
    osVersion: '14',
    totalMemory: 8e9,
    freeStorage: 64e9,
    batteryLevel: 0.8,
    isCharging: false,
    isLowRam: false,
    isEmulator: true,
    hasNotch: false,
    hasGms: true,
    hasHms: false,
    product: 'simulated',
    systemVersion: '14',
  })
  // Guards against an id that is made once and then reused.
  expect(second.uuid).not.toBe(first.uuid)
})
