/*
 * Builds a set of Lottie animations as plain objects and offers them by name. Shapes and colours
 * are defined first, then combined into layers, each with a movement whose keyframes pair a frame
 * with a value. Layers are listed from front to back, so their order decides what covers what.
 * Everything is built once, when the module loads.
 */
import {
  animation,
  box,
  ellipse,
  FRAMES,
  fill,
  layer,
  line,
  type Movement,
  outline,
  polygon,
  still,
  stroke,
} from './lottie'

// The animations that the app fetches: small drawings in the colours of the theme.

const LIME = [0.62, 0.95, 0]
/**
 * Colours are red, green and blue from 0 to 1, not from 0 to 255.
 */
const PALE_LIME = [0.87, 1, 0.62]
const LILAC = [0.73, 0.52, 1]
const YELLOW = [1, 0.86, 0.4]
const ORANGE = [1, 0.54, 0.2]
const BLACK = [0, 0, 0]
const WHITE = [1, 1, 1]
const GREY = [0.33, 0.33, 0.38]

/**
 * The numbers are read in pairs of x and y, and the last pair repeats the first to close the
 * shape. The leaf is drawn around 12, 12, hence the second argument, while the flame below already
 * lies around 0, 0.
 */
const LEAF = outline(
  [
    4.2, 5.2, 4.2, 3, 6.4, 1.7, 8.4, 2.7, 12.9, 5, 17, 7.6, 20.5, 10.4, 21.6, 11.3, 21.6, 12.7, 20.5, 13.6, 17, 16.4,
    12.9, 19, 8.4, 21.3, 6.4, 22.3, 4.2, 21, 4.2, 18.8, 3.6, 14.3, 3.6, 9.7, 4.2, 5.2,
  ],
  [12, 12],
)
const FLAME = outline([
  0, -34, 6, -18, 24, -10, 24, 10, 24, 26, 12, 34, 0, 34, -12, 34, -24, 26, -24, 10, -24, -6, -4, -14, 0, -34,
])
/**
 * Drawn around 0, 0, the middle of the leaf, so that they fit on it.
 */
const VEINS = [
  line([-10, 0], [4.6, 0]),
  line([-4, -5.4], [-6.6, 0], [-4, 5.4]),
  line([0.1, -3.9], [-2.2, 0], [0.1, 3.9]),
]
const BOLT = polygon([8, -44], [-28, 8], [-4, 8], [-8, 44], [28, -8], [4, -8])
const SPARK = polygon([0, -12], [3, -3], [12, 0], [3, 3], [0, 12], [-3, 3], [-12, 0], [-3, -3])

/**
 * The spark stays invisible until `start`, is full after 12 frames and gone after 24. With a start
 * of 15 it peaks at frame 27 and vanishes at 39, so different starts make sparks flash in turn.
 */
const twinkle = (at: number[], start: number) =>
  layer('Spark', [SPARK, fill(WHITE)], {
    at,
    size: [
      [0, [0, 0]],
      [start, [0, 0]],
      [start + 12, [100, 100]],
      [start + 24, [0, 0]],
    ],
  })

/**
 * Grows past its final size, to 560 percent, and settles at 480. Leaf and veins share this
 * movement, because with separate ones they would drift apart.
 */
const GROWING: Movement = {
  at: [115, 72],
  size: [
    [0, [0, 0]],
    [24, [560, 560]],
    [36, [480, 480]],
  ],
}

/** A switch that turns itself on. */
const permission = animation(
  300,
  200,
  layer('Knob', [ellipse(44), fill(WHITE)], {
    at: [
      [0, [124, 100]],
      [15, [124, 100]],
      [30, [176, 100]],
      [FRAMES, [176, 100]],
    ],
  }),
  layer('On', [box(112, 60, 30), fill(LIME)], {
    at: [150, 100],
    opacity: [
      [0, [0]],
      [15, [0]],
      [30, [100]],
      [FRAMES, [100]],
    ],
  }),
  layer('Off', [box(112, 60, 30), fill(GREY)], { at: [150, 100] }),
)

/**
 * Movements that repeat end on the value they began with, or after a full turn, so that a loop
 * shows no jump. The spinner's front ring is trimmed to 28 percent of its circle and turns once
 * from 0 to 360 degrees. Both permission names share one object.
 */
export const ANIMATIONS: Record<string, object> = {
  // The app tints both rings by their names.
  loading_spinner: animation(
    100,
    100,
    layer(
      'Foreground ring',
      [ellipse(76), { ty: 'tm', s: still(0), e: still(28), o: still(0), m: 1 }, stroke(LIME, 10)],
      {
        turn: [
          [0, [0]],
          [FRAMES, [360]],
        ],
      },
    ),
    layer('Background ring', [ellipse(76), stroke(LIME, 10)], {
      opacity: [
        [0, [20]],
        [FRAMES, [20]],
      ],
    }),
  ),
  streaks_icon: animation(
    100,
    150,
    layer('Heart', [FLAME, fill(YELLOW)], {
      at: [50, 92],
      size: [
        [0, [50, 50]],
        [30, [56, 64]],
        [FRAMES, [50, 50]],
      ],
    }),
    layer('Flame', [FLAME, fill(ORANGE)], {
      at: [50, 78],
      size: [
        [0, [120, 120]],
        [30, [112, 134]],
        [FRAMES, [120, 120]],
      ],
    }),
  ),
  tq_iap_badge: animation(120, 40, twinkle([20, 12], 0), twinkle([68, 28], 15), twinkle([104, 14], 30)),
  extra_bonus_lightning: animation(
    100,
    100,
    layer('Bolt', [BOLT, fill(PALE_LIME)], {
      size: [
        [0, [86, 86]],
        [12, [104, 104]],
        [24, [86, 86]],
        [FRAMES, [86, 86]],
      ],
      turn: [
        [0, [0]],
        [8, [-10]],
        [16, [10]],
        [24, [0]],
      ],
    }),
  ),
  fv_splash: animation(
    230,
    145,
    layer('Veins', [...VEINS, stroke(LILAC, 1.5)], GROWING),
    layer('Leaf', [LEAF, fill(BLACK)], GROWING),
    layer('Ripple', [ellipse(60), stroke(WHITE, 4)], {
      at: [115, 72],
      size: [
        [0, [0, 0]],
        [20, [100, 100]],
        [50, [230, 230]],
      ],
      opacity: [
        [0, [100]],
        [20, [100]],
        [50, [0]],
      ],
    }),
  ),
  bk_usage_permission: permission,
  tracking_permission: permission,
}
