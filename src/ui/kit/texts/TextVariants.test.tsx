/*
 * Checks the rendered style and behaviour of the text components: alignment by language, fonts for
 * foreign letters, highlights and links within a sentence, and the shrinking of long words.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { i18n } from '@/core/i18n/i18n'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { TextVariants } from './TextVariants'

const styleOf = (text: string) => getComputedStyle(screen.getByText(text))

test('titles are centred, other texts not, and in Japanese none is', () => {
  render(<TextVariants.TitleMedium text="title" />)
  render(<TextVariants.BodyMedium text="body" />)
  // The language is asked for while a text renders, so the two texts above keep their alignment
  // and only the two below are Japanese. The last one shows that a caller's own alignment still
  // wins.
  installPlatform(new SimulatedPhone({ languages: ['ja-JP'] }).platform)
  render(<TextVariants.TitleMedium text="題名" />)
  render(<TextVariants.TitleMedium text="中央" style={{ textAlign: 'center' }} />)
  const alignments = ['title', 'body', '題名', '中央'].map(text => styleOf(text).textAlign)
  expect(alignments).toEqual(['center', 'left', 'left', 'center'])
})

test('letters that the app’s font lacks come in the phone’s own, as bold as the others', async () => {
  await i18n.changeLanguage('ru')
  render(<TextVariants.HeadlineLarge text="Ты получил" />)
  render(<TextVariants.HeadlineSmallHighlight text="Монеты: 500" />)
  // Set back before the checks, so that a failing one doesn't leave the later tests in Russian.
  await i18n.changeLanguage('en')
  const [title, won] = ['Ты получил', 'Монеты: 500'].map(text => screen.getByText(text).style)
  expect([title.fontFamily, title.fontWeight, won.fontFamily]).toEqual(['sans-serif', '900', 'RubikOne-Regular'])
})

test('a sentence stands out in its middle, and only its link can be pressed', () => {
  const onPressLink = jest.fn()
  const { container } = render(
    <>
      <TextVariants.BodyMedium
        textBefore="Play "
        text="30"
        textAfter=" minutes"
        highlightStyle={{ color: 'primary' }}
      />
      <TextVariants.BodySmallWithLink
        textBefore="Read our"
        textHighlight="terms"
        textAfter="first"
        onPressLink={onPressLink}
      />
    </>,
  )
  // The first sentence brings its own blanks, the second gets them from the component.
  expect(container.textContent).toBe('Play 30 minutesRead our terms first')
  expect(styleOf('30')).toMatchObject({ color: 'rgb(159, 243, 0)', fontFamily: 'Kanit-Bold' })

  // This finds the paragraph around the link, which has no handler of its own.
  fireEvent.click(screen.getByText(/Read our/))
  expect(onPressLink).not.toHaveBeenCalled()
  fireEvent.click(screen.getByRole('link', { name: 'terms' }))
  expect(onPressLink).toHaveBeenCalledTimes(1)
})

// The hyphen parts the German title, so its longest word has 19 letters: 364 / (19 × 0.6) = 31.93,
// where 364 is the window's width less 48 for the margins. Unparted, its 27 characters would give
// about 22.5. Chinese characters aren't counted, so that title keeps its full 32.
test.each([
  ['Welcome to Fernplay', 32],
  ['Dein Willkommensgeschenk-Angebot', 31.93],
  ['玩您最喜欢的游戏赚取金币并兑换成现金或礼品卡', 32],
])('the title "%s" is %s high: no word is wider than the phone', (text, size) => {
  render(<TextVariants.HeadlineLarge text={text} />)
  expect(Number.parseFloat(screen.getByRole('heading').style.fontSize)).toBeCloseTo(size)
})
