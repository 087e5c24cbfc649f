// A small kit to draw animations in the Lottie format, a second long.

type Numbers = number[]
/** Points in time, in frames, and the value at each. */
type Course = [frame: number, value: Numbers][]

/**
 * Together with the 60 frames per second in animation, this gives the length of one second;
 * changing one of them alone changes the length.
 */
export const FRAMES = 60
/**
 * The middle of a drawing of 100 by 100; a layer in one of another size needs its own position.
 */
const CENTRE = [50, 50]

export const still = (value: unknown) => ({ a: 0, k: value })
/**
 * Each keyframe carries the handles of its easing, so a value starts slowly, speeds up and slows
 * down again before the next one.
 */
const moving = (course: Course) => ({
  a: 1,
  k: course.map(([t, s]) => ({ t, s, i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } })),
})
/**
 * The first element tells the two apart: [50, 50] begins with a number and stands still, [[0, [50,
 * 50]], [30, [50, 20]]] begins with a pair and moves.
 */
const property = (value: Numbers | Course) => (Array.isArray(value[0]) ? moving(value as Course) : still(value))

/**
 * Positions are in the drawing's units, sizes and opacity in percent, turns in degrees.
 */
export interface Movement {
  at?: Numbers | Course
  size?: Numbers | Course
  turn?: Course
  opacity?: Course
}

/**
 * The shapes go into one group that ends with its own transform, as Lottie expects. The anchor at
 * 0, 0 makes a layer turn and grow about the origin of its shapes, so draw them around that point.
 */
export const layer = (
  nm: string,
  shapes: object[],
  { at = CENTRE, size = [100, 100], turn, opacity }: Movement = {},
) => ({
  nm,
  ty: 4,
  ip: 0,
  op: FRAMES,
  st: 0,
  ks: {
    p: property(at),
    s: property(size),
    r: turn ? moving(turn) : still(0),
    o: opacity ? moving(opacity) : still(100),
    a: still([0, 0]),
  },
  shapes: [
    { ty: 'gr', it: [...shapes, { ty: 'tr', p: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }] },
  ],
})

/**
 * Lottie paints the first layer on top, so pass the foreground first.
 */
export const animation = (w: number, h: number, ...layers: object[]) => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w,
  h,
  layers: layers.map((content, index) => ({ ind: index + 1, ...content })),
})

/**
 * Channels run from 0 to 1, not to 255; the added 1 is the alpha.
 */
export const fill = (color: Numbers) => ({ ty: 'fl', c: still([...color, 1]), o: still(100) })
export const stroke = (color: Numbers, width: number) => ({
  ty: 'st',
  c: still([...color, 1]),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
})
export const ellipse = (width: number, height = width) => ({ ty: 'el', p: still([0, 0]), s: still([width, height]) })
export const box = (width: number, height: number, radius: number) => ({
  ty: 'rc',
  p: still([0, 0]),
  s: still([width, height]),
  r: still(radius),
})

/** A closed outline from the numbers of an SVG path of curves: a point, then for each curve two handles and a point. */
export function outline(numbers: Numbers, [x, y]: Numbers = [0, 0]) {
  // Two curves take 1 + 2 × 3 = 7 points, so 14 numbers. Subtracting x and y moves the outline's
  // origin to that point.
  const points = Array.from({ length: numbers.length / 2 }, (_, index) => [
    numbers[index * 2] - x,
    numbers[index * 2 + 1] - y,
  ])
  // Each third point is a corner. The last repeats the first and is dropped, because the shape
  // closes itself: of points 0, 3 and 6, the first two remain.
  const corners = points.filter((_, index) => index % 3 === 0).slice(0, -1)
  const handle = (index: number, corner: Numbers) => {
    // The first corner's incoming handle belongs to the last curve, so index -1 has to wrap: with
    // 7 points, (-1 + 6) % 6 = 5. Lottie wants handles relative to their corner, hence the
    // subtraction below.
    const point = points[(index + points.length - 1) % (points.length - 1)]
    return [point[0] - corner[0], point[1] - corner[1]]
  }
  return {
    ty: 'sh',
    ks: still({
      c: true,
      v: corners,
      o: corners.map((corner, index) => handle(index * 3 + 1, corner)),
      i: corners.map((corner, index) => handle(index * 3 - 1, corner)),
    }),
  }
}
/**
 * Handles of length zero turn the curves between corners into straight lines.
 */
const straight = (isClosed: boolean, corners: Numbers[]) => {
  const none = corners.map(() => [0, 0])
  return { ty: 'sh', ks: still({ c: isClosed, v: corners, i: none, o: none }) }
}
export const polygon = (...corners: Numbers[]) => straight(true, corners)
export const line = (...corners: Numbers[]) => straight(false, corners)
