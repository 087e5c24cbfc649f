/** Answers take a while, so that a smaller difference of the clocks says nothing. In milliseconds. */
const SMALLEST_DIFFERENCE = 60_000

/** How far the phone's clock is ahead of the backend's: users set it as they like. */
let difference = 0

/** Takes the "Date" of an answer that has just come. */
export function compareClocks(date: string | null) {
  const measured = Date.now() - Date.parse(date ?? '')
  if (Math.abs(measured - difference) > SMALLEST_DIFFERENCE) difference = measured
}

export const getBackendTime = () => Date.now() - difference
export const toPhoneTime = (backendTime: number) => backendTime + difference
