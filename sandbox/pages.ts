/*
 * Serves legal texts, help pages and a simulated PayPal log-in as small HTML documents. Each route
 * goes through the page helper, which builds the content when a request comes and lets draw put it
 * into the shared frame of title, styles and script. Nothing is stored: a page depends on its
 * route and, for the list of questions, on the language in the address. The help routes overlap,
 * so the order in which they are added decides which one answers.
 */
import type { Context, Hono } from 'hono'
import { html, raw } from 'hono/html'

/** The web pages that the app shows in a web view. */
export function addPages(app: Hono) {
  // Content is a function rather than a string, so that a page can read the request; the title is
  // fixed when the route is added.
  const page = (path: string, title: string, content: (context: Context) => string) =>
    app.get(path, context => context.html(draw(title, content(context))))

  // The keys of LEGAL are part of the address: terms answers below /legal/v1/terms/. Whatever
  // follows, such as a language, is accepted and has no effect on the text.
  for (const [path, { title, text }] of Object.entries(LEGAL)) {
    page(`/legal/v1/${path}/*`, title, () => text.map(paragraph => `<p>${paragraph}</p>`).join(''))
  }

  page('/hc/requests/new', 'Write to us', () => REQUEST_FORM)
  page('/hc/:locale/requests/new', 'Write to us', () => REQUEST_FORM)
  // The article's number isn't looked at; each question leads to the same text.
  page('/hc/:locale/articles/:article', 'Help', () => `${ARTICLE}${ASK}`)
  page(
    '/hc/*',
    'How can we help?',
    context =>
      QUESTIONS.map(
        (question, index) => `<a class="row" href="/hc/${localeOf(context)}/articles/${index + 1}">${question}</a>`,
      ).join('') + ASK,
  )

  // Both ways to log in share one page. Its three links differ just in the status they add to the
  // address, which is where the outcome can be read.
  for (const path of ['/payout/v1/paypal/auth', '/payout/v1/paypal/hyperwallet/auth']) {
    page(
      path,
      'Log in to PayPal',
      () => `
        <img src="/pictures/paypal.webp" alt="" width="72" height="72">
        <p>This is a stand-in: nobody’s account is touched.</p>
        <label>E-mail<input value="player@example.com" readonly></label>
        <a class="button" href="/paypal/finished?status=success">Log in and agree</a>
        <a class="button plain" href="/paypal/finished?status=cancel">Cancel and return</a>
        <a class="button plain" href="/paypal/finished?status=error">Let the log-in fail</a>`,
    )
  }
  // Shows the same words for success, cancel and error, as it doesn't read the status.
  page('/paypal/finished', 'PayPal', () => '<p>You can go back to the app.</p>')
}

/**
 * Splitting /hc/de/articles/1 at the slashes gives an empty string, hc, de and so on, so the
 * language has index 2. A bare /hc has nothing there and falls back to en-us. The result is
 * encoded because it goes into a link as raw markup.
 */
const localeOf = (context: Context) => encodeURIComponent(context.req.path.split('/')[2] ?? 'en-us')

const LEGAL = {
  terms: {
    title: 'Terms of use',
    text: [
      'You may use the app from the age of 18, with one account and on your own phone.',
      'Coins are earned by playing, by finishing tasks and by bonuses. They can be exchanged for the rewards that the app lists.',
      'Accounts that gain coins by tricks, emulators or false names are closed, and their coins are lost.',
    ],
  },
  privacy: {
    title: 'Privacy',
    text: [
      'We see which games you play and for how long, because that is what we pay for. We don’t see what you do in them.',
      'You can take the permission away at any time in the settings of your phone.',
    ],
  },
  imprint: { title: 'Imprint', text: ['Fernplay', 'Fern Street 1, 12345 Mosswood'] },
  'agreement-cancellation': {
    title: 'Cancel membership',
    text: ['Write to us, and we delete your account with all its data and coins.'],
  },
}

/**
 * The position decides the link: the first question leads to article 1.
 */
const QUESTIONS = ['How do I earn coins?', 'When does my reward arrive?', 'Why is my face verified?']
const ARTICLE =
  '<p>Play the games that the app lists. Coins arrive when you come back, and a reward within a few days.</p>'
/**
 * Links to the form under a fixed language, whichever one the page around it was asked for.
 */
const ASK = '<a class="button" href="/hc/en-us/requests/new">Write to us</a>'
/** The app fills and hides the fields with a number in their names. */
const REQUEST_FORM = `
  <form onsubmit="this.outerHTML = '<p>Thank you! We answer within two days.</p>'; return false">
    <label>Your e-mail<input id="request_anonymous_requester_email" type="email"></label>
    ${Object.entries({
      1900005585953: 'User',
      8843500437021: 'Advertising id',
      8842177857821: 'App',
      32415774278685: 'Segment',
      32416080691101: 'Score',
      32415789030557: 'Big spender',
    })
      .map(([id, name]) => {
        const field = `request_custom_fields_${id}`
        return `<label class="${field}">${name}<input id="${field}"${name === 'Big spender' ? ' type="checkbox"' : ''}></label>`
      })
      .join('')}
    <label>What happened?<textarea rows="5"></textarea></label>
    <button class="button">Send</button>
  </form>`

/**
 * The html tag escapes the title, but raw puts the content in as it is. Text from a request must
 * therefore be encoded before it becomes content, as localeOf does.
 */
const draw = (title: string, content: string) => html`<!doctype html>
  <html lang="en">
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      body { margin: 0; padding: 24px 20px; background: #fff; color: #1d1e21; font: 16px/1.5 system-ui, sans-serif }
      h1 { font-size: 26px; line-height: 1.2 }
      img { display: block; margin: 0 auto }
      label { display: block; margin: 16px 0 }
      input:not([type='checkbox']), textarea { display: block; box-sizing: border-box; width: 100%; margin-top: 4px; padding: 12px; border: 1px solid #bcbdbf; border-radius: 8px; font: inherit }
      .row { display: block; padding: 16px 0; border-bottom: 1px solid #e4e4e8; color: inherit; text-decoration: none }
      .button { display: block; box-sizing: border-box; width: 100%; margin-top: 16px; padding: 14px; border: 0; border-radius: 28px; background: #27346a; color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer }
      .plain { background: none; color: #27346a }
    </style>
    <h1>${title}</h1>
    ${raw(content)}
    <script>
      // A frame's owner can't see where it is, nor reach into it: it answers with the script that it has for the page.
      addEventListener('message', ({ source, data }) => source === parent && Function(data.script)())
      parent.postMessage({ address: location.href, title: document.title }, '*')
    </script>
  </html>`
