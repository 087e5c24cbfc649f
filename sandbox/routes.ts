import { buildSchema, graphql } from 'graphql'
import type { Context, Hono } from 'hono'
import { CATALOGUE_SCHEMA, catalogue, payoutTypes } from './catalogue'
import type { Sandbox } from './Sandbox'
import { CLICK_OFFERS, CONFIGURATION, coins, exampleStreak, newBoost, User } from './World'

const DAY = 24 * 60 * 60
const schema = buildSchema(CATALOGUE_SCHEMA)

export function addRoutes(app: Hono, sandbox: Sandbox) {
  const signIn = (uuid: string) => ({
    accessToken: makeToken(uuid, sandbox.tokenLifetime),
    refreshToken: makeToken(uuid, 90 * DAY),
  })
  /** A restarted backend has forgotten its users, but phones still hold their tokens. */
  const findUser = (context: Context) => {
    const uuid = readToken(context.req.header('Authorization'))
    if (uuid && !sandbox.users.has(uuid)) sandbox.users.set(uuid, new User())
    return uuid ? sandbox.users.get(uuid) : undefined
  }

  app.post('/auth/v1/create', context => {
    const uuid = context.req.header('X-User-Uuid') ?? ''
    if (!uuid) return refuse(context, 4, 'invalid user uuid')
    if (sandbox.users.has(uuid)) return refuse(context, 202, 'user already exists')
    sandbox.users.set(uuid, new User())
    return context.json(signIn(uuid))
  })
  app.on('POST', ['/:provider/login', '/auth/v1/:provider/login'], context =>
    context.json(signIn(`${context.req.param('provider')}-user`)),
  )
  for (const page of ['terms', 'privacy', 'imprint', 'agreement-cancellation']) {
    app.get(`/legal/v1/${page}/*`, context =>
      context.html(`<h1>${page}</h1><p>The ${page} page of the stand-in backend.</p>`),
    )
  }
  app.get('/hc/*', context =>
    context.html('<h1>Help centre</h1><p><a href="/hc/en-us/requests/new">Write to the stand-in support</a></p>'),
  )
  for (const page of ['/payout/v1/paypal/auth', '/payout/v1/paypal/hyperwallet/auth']) {
    app.get(page, context =>
      context.html(
        ['success', 'cancel', 'error']
          .map(status => `<p><a href="/paypal/finished?status=${status}">${status}</a></p>`)
          .join(''),
      ),
    )
  }
  app.get('/paypal/finished', context => context.html('<p>You can go back to the app.</p>'))

  /** Everything below belongs to a signed-in user. */
  const get = (path: string, answer: (user: User, context: Context) => unknown) =>
    app.get(path, async context => respond(context, findUser(context), answer))
  const post = (path: string, answer: (user: User, context: Context) => unknown) =>
    app.post(path, async context => respond(context, findUser(context), answer))

  post('/auth/v1/refresh-token', (_user, context) => signIn(readToken(context.req.header('Authorization')) ?? ''))
  // The older client asks for the user of the header, without a token.
  app.get('/auth/v1/email/verified', context =>
    respond(context, findUser(context) ?? sandbox.users.get(context.req.header('X-User-Uuid') ?? ''), user => ({
      verified: user.isEmailVerified,
    })),
  )
  for (const operation of ['resend-verification', 'validate', 'change-password']) {
    post(`/auth/v1/email/${operation}`, () => ({ status: 200 }))
  }
  app.post('/auth/v1/email/reset-password', context => context.json({ status: 200 }))
  get('/auth/v1/anonymize', () => ({}))
  post('/config/v1/pushwoosh/id', () => ({}))
  post('/auth/v1/promo/mail', async (user, context) => {
    user.profile.email = (await context.req.json()).mail
    return { status: 200 }
  })
  get('/auth/v1/promo/mail/reward', () => coins(250))
  get('/auth/v1/temporary/anonymize', () => ({}))
  get('/auth/v1/temporary/un-anonymize', user => user.profile)
  post('/email/:operation', () => ({ status: 200 }))

  get('/user/v1/profile', user => user.profile)
  post('/user/v1/profile/edit', async (user, context) => {
    // The app always sends an empty one.
    const { inviteLink, ...edit } = await context.req.json()
    return Object.assign(user.profile, edit)
  })
  post('/user/v1/profile/register', async (user, context) => Object.assign(user.profile, await context.req.json()))
  get('/user/v2/message-queue', (user, context) => user.messages[context.req.query('channel') ?? ''] ?? [])

  get('/wallet/v2/wallet/compact', user => user.wallet)
  get('/wallet/v1/wallet/balance', user => user.wallet.balance)
  get('/wallet/v2/loyalty-level-info', user => user.level)
  get('/wallet/v1/vault/balance', user => coins(user.vault))
  post('/wallet/v1/vault/transfer/entries', user => {
    if (user.vault > 0) user.book('transfer', user.vault)
    user.vault = 0
    return {}
  })

  post('/reward/v1/create/batch/qvplaytime', async (user, context) => {
    user.claimPlaytime(await context.req.json())
    return {}
  })
  get('/reward/v1/create/batch/qvplaytime/last-claimed-utc', user => ({ lastClaimedAt: user.lastClaimedAt }))
  post('/reward/v1/create/:reward', async (user, context) => {
    const { reason, value } = await context.req.json()
    user.book(reason, value.amount)
    return {}
  })
  get('/reward/v1/booster', user => user.boost)
  post('/reward/v1/booster', user => {
    user.boost = newBoost(3)
    return user.boost
  })
  get('/reward/v1/booster/per-game', user => user.gameBoosts)
  post('/reward/v1/booster/per-game', async (user, context) => {
    const boost = newBoost(2, {
      packageId: (await context.req.json()).packageId,
      lastBoostChance: '0001-01-01T00:00:00Z',
    })
    user.gameBoosts.push(boost)
    return boost
  })
  get('/reward/v1/welcome-bonus', user => ({
    type: 'welcomeBonus',
    welcomeBonusReceived: user.hasWelcomeBonus,
    value: coins(1000),
  }))
  post('/reward/v1/welcome-bonus', (user, context) => {
    if (user.hasWelcomeBonus) return refuse(context, 120, 'welcome bonus received')
    user.hasWelcomeBonus = true
    user.book('welcomeBonus', 1000)
    return coins(1000)
  })

  const payOut = async (user: User, context: Context) => {
    const refusal = user.payOut((await context.req.json()).option)
    if (refusal) return refuse(context, refusal, 'payout refused')
    return context.req.path.endsWith('voucher-sponsored') ? { code: 'FERN-2026' } : {}
  }
  post('/payout/:version/request', payOut)
  post('/payout/:version/request/voucher-sponsored', payOut)
  get('/payout/v1/options', payoutTypes)
  get('/payout/:version/exchange-rate', () => ({ rate: 0.001, currency: 'USD' }))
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
    return graphql({ schema, source: query, rootValue: catalogue })
  })

  get('/config/v1/configs', (_user, context) => {
    const keys = (context.req.query('keys') ?? '').split(',').filter(key => key in CONFIGURATION)
    return Object.fromEntries(keys.map(key => [key, CONFIGURATION[key]]))
  })
  get('/game/v1/daily-streak', () => [exampleStreak()])
  post('/game-quest/v2/quests', () => [
    {
      id: 'quest-1',
      questType: 'playtimeGeneral',
      appName: '',
      completed: false,
      reward: coins(100),
      endTime: new Date(Date.now() + DAY * 1000).toISOString(),
      progress: { goal: 1200, progress: 300, targetLevelName: '', targetLevelDescription: '' },
    },
  ])
  get('/offerwall/v2/click-offers', () => CLICK_OFFERS)
  get('/offerwall/v1/click-offers/click/:id', () => ({}))
  post('/offerwall/v1/game-usage', () => ({}))
  post('/offerwall/v1/sink/usage', () => ({}))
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
  if (!user) return refuse(context, 10, 'invalid authentication', 401)
  const content = await answer(user, context)
  if (content instanceof Response) return content
  return content === undefined ? context.body(null, 204) : context.json(content as object)
}

function refuse(context: Context, code: number, err: string, status: 400 | 401 = 400) {
  return context.json({ code, err }, status)
}

function makeToken(uuid: string, lifetime: number): string {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url')
  const exp = Math.floor(Date.now() / 1000) + lifetime
  return [encode({ alg: 'none' }), encode({ sub: uuid, exp }), 'sandbox'].join('.')
}

/** The user's id, if the token is still good. */
function readToken(authorization = ''): string | undefined {
  try {
    const { sub, exp } = JSON.parse(
      Buffer.from(authorization.replace(/^Bearer /, '').split('.')[1], 'base64url').toString(),
    )
    return authorization.startsWith('Bearer ') && exp > Date.now() / 1000 ? sub : undefined
  } catch {
    return undefined
  }
}
