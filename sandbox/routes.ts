/*
 * Answers the app's requests about accounts, profiles, coins, rewards, payouts, settings and
 * games. Most routes go through the get and post helpers: these find the user by the token and
 * leave the rest to respond, which turns away strangers and suspended users before the route's own
 * function runs, then makes a response of its result. State is kept in the sandbox and its users,
 * so a change made by one route shows in the answers of others. Times come from the sandbox's
 * clock, so setting it ahead also ages the tokens.
 */
import { buildSchema, graphql } from 'graphql'
import type { Context, Hono } from 'hono'
import { CATALOGUE_SCHEMA, catalogue, payoutTypes } from './catalogue'
import { CLICK_OFFERS, coins, PROMO_MAIL_REWARD, WELCOME_BONUS } from './configuration'
import type { Sandbox } from './Sandbox'
import { makeToken, readToken } from './tokens'
import { type User, VOUCHER_CODE } from './User'

/**
 * In seconds, like the times in the tokens.
 */
const DAY = 24 * 60 * 60
const schema = buildSchema(CATALOGUE_SCHEMA)

const RESTORATION = '/auth/v1/temporary/un-anonymize'
/**
 * Without the restoration in this list, a suspended user could never get back through the app,
 * since respond would refuse that request as well.
 */
const ALLOWED_WHEN_SUSPENDED = [RESTORATION, '/auth/v1/refresh-token']

/** What the app asks the backend. */
export function addRoutes(app: Hono, sandbox: Sandbox) {
  // The clock counts milliseconds, tokens count seconds.
  const now = () => sandbox.clock.now() / 1000
  // The access token's lifetime is read from the sandbox at each call, so a changed one holds from
  // the next sign-in or refresh on. The refresh token lasts 90 days.
  const signIn = (uuid: string) => ({
    accessToken: makeToken(uuid, now(), sandbox.tokenLifetime),
    refreshToken: makeToken(uuid, now(), 90 * DAY),
  })
  // A missing, unreadable or expired token gives undefined, which respond turns into status 401.
  const findUser = (context: Context) => {
    const uuid = readToken(context.req.header('Authorization'), now())
    return uuid ? sandbox.welcome(uuid) : undefined
  }
  // Handed to the catalogue and to payouts, so that they can build on the address by which the app
  // reached this backend.
  const originOf = (context: Context) => new URL(context.req.url).origin

  app.post('/auth/v1/create', context => {
    const uuid = context.req.header('X-User-Uuid') ?? ''
    if (!uuid) return refuse(context, 4, 'invalid user uuid')
    // Has to be asked before the user is welcomed below; a second sign-up with the same id gets
    // code 202 and no tokens.
    if (sandbox.users.has(uuid)) return refuse(context, 202, 'user already exists')
    sandbox.welcome(uuid)
    return context.json(signIn(uuid))
  })
  // The id is made from the path, so whoever logs in by the same provider shares one account:
  // /abc/login signs in abc-user.
  app.on('POST', ['/:provider/login', '/auth/v1/:provider/login'], context =>
    context.json(signIn(`${context.req.param('provider')}-user`)),
  )

  /** Everything below belongs to a signed-in user. */
  const get = (path: string, answer: (user: User, context: Context) => unknown) =>
    app.get(path, async context => respond(context, findUser(context), answer))
  // An answer may return a plain value, a promise, undefined or a finished Response; respond
  // handles each of them.
  const post = (path: string, answer: (user: User, context: Context) => unknown) =>
    app.post(path, async context => respond(context, findUser(context), answer))

  // Respond has checked the token by the time this runs, so the same id gets a fresh pair.
  post('/auth/v1/refresh-token', (_user, context) =>
    signIn(readToken(context.req.header('Authorization'), now()) ?? ''),
  )
  // The older client asks for the user of the header, without a token.
  app.get('/auth/v1/email/verified', context =>
    respond(context, findUser(context) ?? sandbox.users.get(context.req.header('X-User-Uuid') ?? ''), user => ({
      verified: user.isEmailVerified,
    })),
  )
  post('/auth/v1/email/resend-verification', user => {
    user.sendVerificationMail()
    return { status: 200 }
  })
  for (const operation of ['validate', 'change-password']) {
    post(`/auth/v1/email/${operation}`, () => ({ status: 200 }))
  }
  // Registered on the app itself, because someone who forgot the password has no token to show.
  app.post('/auth/v1/email/reset-password', context => context.json({ status: 200 }))
  post('/config/v1/pushwoosh/id', () => ({}))
  post('/auth/v1/promo/mail', async (user, context) => {
    user.editProfile({ email: (await context.req.json()).mail, promotionMailSubscribed: true })
    user.sendVerificationMail(true)
    return { status: 200 }
  })
  get('/auth/v1/promo/mail/reward', () => coins(PROMO_MAIL_REWARD))
  // Both paths suspend the user without deleting anything here. From the next request on, respond
  // answers with code 1010, except on the paths in ALLOWED_WHEN_SUSPENDED.
  for (const path of ['/auth/v1/anonymize', '/auth/v1/temporary/anonymize']) {
    get(path, user => {
      user.isSuspended = true
      return {}
    })
  }
  get(RESTORATION, user => {
    user.isSuspended = false
    return user.profile
  })
  post('/email/:operation', () => ({ status: 200 }))

  get('/user/v1/profile', user => user.profile)
  // The invite link is taken out before the edit, so the app's empty one can't replace the link in
  // the profile.
  post('/user/v1/profile/edit', async (user, context) => {
    // The app always sends an empty one.
    const { inviteLink, ...edit } = await context.req.json()
    return user.editProfile(edit)
  })
  post('/user/v1/profile/register', async (user, context) => user.editProfile(await context.req.json()))
  get('/user/v2/message-queue', (user, context) => user.takeMessages(context.req.query('channel') ?? ''))

  get('/wallet/v2/wallet/compact', user => user.wallet)
  get('/wallet/v1/wallet/balance', user => user.wallet.balance)
  get('/wallet/v2/loyalty-level-info', user => user.level)
  get('/wallet/v1/vault/balance', user => coins(user.vault))
  post('/wallet/v1/vault/transfer/entries', user => {
    user.emptyVault()
    return {}
  })

  post('/reward/v1/create/batch/qvplaytime', async (user, context) => {
    user.claimPlaytime(await context.req.json())
    return {}
  })
  get('/reward/v1/create/batch/qvplaytime/last-claimed-utc', user => ({ lastClaimedAt: user.lastClaimedAt }))
  // The parameter matches a single segment, so batch/qvplaytime above doesn't end up here. What is
  // booked follows from the body's reason and value, not from the path.
  post('/reward/v1/create/:reward', async (user, context) => {
    const { reason, value } = await context.req.json()
    user.book(reason, value.amount)
    return {}
  })
  get('/reward/v1/booster', user => user.boost)
  post('/reward/v1/booster', user => {
    // A new boost replaces the current one, whereas those per game below are added to a list.
    user.boost = user.newBoost(3)
    return user.boost
  })
  get('/reward/v1/booster/per-game', user => user.gameBoosts)
  post('/reward/v1/booster/per-game', async (user, context) => {
    const boost = user.newBoost(2, {
      packageId: (await context.req.json()).packageId,
      lastBoostChance: '0001-01-01T00:00:00Z',
    })
    user.gameBoosts.push(boost)
    return boost
  })
  get('/reward/v1/welcome-bonus', user => ({
    type: 'welcomeBonus',
    welcomeBonusReceived: user.hasWelcomeBonus,
    value: coins(WELCOME_BONUS),
  }))
  post('/reward/v1/welcome-bonus', (user, context) => {
    // This check keeps the bonus to one per user; a repeated request gets code 120 and books
    // nothing.
    if (user.hasWelcomeBonus) return refuse(context, 120, 'welcome bonus received')
    user.receiveWelcomeBonus()
    return coins(WELCOME_BONUS)
  })

  const payOut = async (user: User, context: Context) => {
    const { option } = await context.req.json()
    // A number is the code of a refusal and goes to the app with status 400; any other result
    // counts as success.
    const refusal = user.payOut(option, originOf(context))
    if (typeof refusal === 'number') return refuse(context, refusal, 'payout refused')
    // Both payout routes share this function, so the end of the path decides whether a voucher
    // code is sent along.
    return context.req.path.endsWith('voucher-sponsored') ? { code: VOUCHER_CODE } : {}
  }
  post('/payout/:version/request', payOut)
  post('/payout/:version/request/voucher-sponsored', payOut)
  get('/payout/v1/options', (_user, context) => payoutTypes(originOf(context)))
  get('/payout/:version/exchange-rate', () => ({ rate: 0.001, currency: 'USD' }))
  // A payee gets an empty object with status 201, anyone else status 200 and the list of fields,
  // each false. Creating the payee below switches from one to the other.
  get('/payout/v1/hyperwallet/user/data', (user, context) =>
    user.isPayee
      ? context.json({}, 201)
      : Object.fromEntries(
          [
            'addressLine1',
            'city',
            'country',
            'dateOfBirth',
            'email',
            'firstName',
            'lastName',
            'postalCode',
            'stateProvince',
            'verified',
          ].map(field => [field, false]),
        ),
  )
  post('/payout/v1/hyperwallet/user/create', user => {
    user.isPayee = true
    return {}
  })
  post('/payout/v2/options', async (_user, context) => {
    const { query } = await context.req.json()
    // The catalogue is made anew for each query, as it depends on the request's origin. GraphQL
    // reports a faulty query inside the result, so the status stays 200.
    return graphql({ schema, source: query, rootValue: catalogue(originOf(context)) })
  })

  get('/config/v1/configs', (_user, context) => {
    const { configuration } = sandbox
    // Unknown names are left out instead of failing: booster,abc yields just booster. Without
    // keys, the split gives one empty name, which is dropped too, and the answer is an empty
    // object.
    const keys = (context.req.query('keys') ?? '').split(',').filter(key => key in configuration)
    return Object.fromEntries(keys.map(key => [key, configuration[key]]))
  })
  get('/game/v1/daily-streak', user => user.engagement.moveStreaks())
  post('/game-quest/v2/quests', async (user, context) => {
    const { installedApps } = await context.req.json()
    return user.engagement.questsFor(installedApps)
  })
  get('/offerwall/v2/click-offers', () => CLICK_OFFERS)
  get('/offerwall/v1/click-offers/click/:id', () => ({}))
  post('/offerwall/v1/game-usage', async (user, context) => {
    // A report without usages counts as an empty one.
    user.engagement.report((await context.req.json()).usages ?? [])
    return {}
  })
  post('/offerwall/v1/sink/usage', () => ({}))
  // Keeps the order in which the app offers its games: the first gets rank 0, the second rank 1.
  // No offered games give an empty list.
  post('/offerwall/v1/recommendations', async (_user, context) => {
    const { data } = await context.req.json()
    return {
      recommendations: (data?.offeredGames ?? []).map((packageName: string, rank: number) => ({ packageName, rank })),
    }
  })
  get('/support/v1/tidio/contact-data', () => ({ level: 'bronze' }))
}

/** An answer without content has status 204. */
async function respond(context: Context, user: User | undefined, answer: (user: User, context: Context) => unknown) {
  // Both refusals come before the answer is run, so a request that is turned away changes nothing
  // through its route.
  if (!user) return refuse(context, 10, 'invalid authentication', 401)
  // The path is compared as a whole, so an entry in the list doesn't cover longer paths that begin
  // with it.
  if (user.isSuspended && !ALLOWED_WHEN_SUSPENDED.includes(context.req.path)) {
    return refuse(context, 1010, 'user anonymized', 403)
  }
  const content = await answer(user, context)
  // Lets refusals and answers with their own status through untouched; they would otherwise be
  // wrapped into JSON with status 200.
  if (content instanceof Response) return content
  // Just undefined counts as no content; null is sent as JSON.
  return content === undefined ? context.body(null, 204) : context.json(content as object)
}

/**
 * The code in the body names the reason, apart from the HTTP status, which is 400 unless the
 * caller sets another.
 */
function refuse(context: Context, code: number, err: string, status: 400 | 401 | 403 = 400) {
  return context.json({ code, err }, status)
}
