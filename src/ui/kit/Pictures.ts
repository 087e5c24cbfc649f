/** The app's own pictures, each drawn from the SVG file beside it by `scripts/drawPictures.ts`. */
export const Pictures = {
  banknote: require('../../../res/images/dollar-banknote.webp'),
  bell: require('../../../res/images/bell.webp'),
  clover: require('../../../res/images/four-leaf-clover.webp'),
  comet: require('../../../res/images/comet.webp'),
  envelope: require('../../../res/images/envelope.webp'),
  fire: require('../../../res/images/fire.webp'),
  flyingMoney: require('../../../res/images/money-with-wings.webp'),
  gem: require('../../../res/images/gem-stone.webp'),
  gift: require('../../../res/images/wrapped-gift.webp'),
  joystick: require('../../../res/images/joystick.webp'),
  moon: require('../../../res/images/full-moon.webp'),
  stopwatch: require('../../../res/images/stopwatch.webp'),
  sun: require('../../../res/images/sun.webp'),
  telescope: require('../../../res/images/telescope.webp'),
  ticket: require('../../../res/images/ticket.webp'),
  welcome: require('../../../res/images/welcome.webp'),
}
