/*
 * Logs a start record, awaits the operation, then logs a finish or a fail record. Both wrappers go
 * through traced, which hands the operation's value or its error on unchanged. The extra
 * properties travel with the finish record alone.
 */
import type { LogProperties } from '@/core/ILogger'
import { reportInfo } from '@/core/reportError'
import type { Timed } from './alarms'

/** The alarms of alarms.ts for code that awaits; their records go straight to the native log. */
export function reportAlarm(name: string, phase: string, extraProperties: LogProperties = {}) {
  reportInfo(`${name}_${phase}`, 'alarm', 'info', { ...extraProperties })
}

export async function functionCallTime<T>(operation: () => Promise<T>): Promise<Timed<T>> {
  const start = performance.now()
  const result = await operation()
  return { result, time: String(performance.now() - start) }
}

export function reportAlarmWrapper<T>(
  operation: () => Promise<T>,
  name: string,
  extraProperties?: LogProperties,
): Promise<T> {
  return traced(operation, name, () => extraProperties)
}

export async function reportAlarmWrapperWithTime<T>(
  operation: () => Promise<T>,
  name: string,
  extraProperties?: LogProperties,
): Promise<T> {
  // The clock starts inside traced, after the start record, and a rejected operation yields no
  // time.
  const timed = () => functionCallTime(operation)
  // The spread comes last, so a time among extraProperties replaces the measured one.
  const { result } = await traced(timed, name, ({ time }) => ({ time, ...extraProperties }))
  return result
}

async function traced<T>(
  operation: () => Promise<T>,
  name: string,
  propertiesOf: (value: T) => LogProperties | undefined,
): Promise<T> {
  reportAlarm(name, 'start')
  try {
    const value = await operation()
    reportAlarm(name, 'finish', propertiesOf(value))
    return value
  } catch (error) {
    reportAlarm(name, 'fail')
    throw error
  }
}
