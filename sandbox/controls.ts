import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Hono } from 'hono'
import { ANIMATIONS } from './animations'
import type { Failure, Sandbox } from './Sandbox'
import type { User } from './User'

/** What the offerwall tells of its players. It knows them by the id that the app gave it. */
interface Postback {
  userId: string
  packageId: string
  kind: 'playtime' | 'task' | 'purchase'
  coins: number
  /** Spent on a purchase, whose coins are paid later. */
  dollars?: number
  /** Milliseconds until then. */
  paidIn?: number
}

/** Everything is optional. Coins and vault are set, the rest is added to what is there. */
interface Wish {
  /** Whom it concerns; without it, who asked last. */
  user?: string
  coins?: number
  vault?: number
  isEmailVerified?: boolean
  /** Until the app restores the account. */
  isSuspended?: boolean
  /** Milliseconds until the wallet shows payouts and claims. */
  bookingDelay?: number
  profile?: Partial<User['profile']>
  /** By channel. */
  messages?: Record<string, object[]>
  configuration?: Record<string, unknown>
  /** By the beginning of the path; an empty record ends all failures. */
  failures?: Record<string, Failure>
  /** How far the phone's clock is ahead, in milliseconds. */
  ahead?: number
}

/** What isn't asked by the app: no failure meets these, and no record is kept of them. */
export function addControls(app: Hono, sandbox: Sandbox) {
  app.get('/pictures/:file', async context => {
    const file = context.req.param('file')
    if (!/^[\w-]+\.(png|webp)$/.test(file)) return context.notFound()
    const picture = await readFile(join(__dirname, 'pictures', file)).catch(() => undefined)
    if (!picture) return context.notFound()
    const headers = { 'Content-Type': `image/${file.split('.')[1]}`, 'Cache-Control': 'max-age=3600' }
    return new Response(new Uint8Array(picture), { headers })
  })
  app.get('/animations/:file', context => {
    const animation = ANIMATIONS[context.req.param('file').replace(/\.json$/, '')]
    return animation ? context.json(animation) : context.notFound()
  })

  app.post('/offerwall/postback', async context => {
    const postback: Postback = await context.req.json()
    if (!postback.userId) return context.json({ err: 'nobody to credit' }, 400)
    credit(sandbox.welcome(postback.userId), postback)
    return context.json({})
  })

  app.post('/sandbox', async context => {
    const wish: Wish = await context.req.json()
    sandbox.clock.ahead = wish.ahead ?? sandbox.clock.ahead
    Object.assign(sandbox.configuration, wish.configuration)
    if (wish.failures) sandbox.recover()
    for (const [path, failure] of Object.entries(wish.failures ?? {})) sandbox.fail(path, failure)
    const user = wish.user ? sandbox.welcome(wish.user) : sandbox.latestUser
    if (!user) return context.json({})
    sandbox.clock.catchUp()
    if (wish.coins !== undefined) user.book('manual', wish.coins - user.wallet.balance.amount)
    if (wish.vault !== undefined) user.vault = wish.vault
    user.isEmailVerified = wish.isEmailVerified ?? user.isEmailVerified
    user.isSuspended = wish.isSuspended ?? user.isSuspended
    user.bookingDelay = wish.bookingDelay ?? user.bookingDelay
    Object.assign(user.profile, wish.profile)
    for (const [channel, messages] of Object.entries(wish.messages ?? {})) {
      for (const message of messages) user.tell(channel, message)
    }
    const { profile, vault, isEmailVerified, isSuspended } = user
    return context.json({ coins: user.wallet.balance.amount, vault, isEmailVerified, isSuspended, profile })
  })
}

function credit(user: User, { packageId, kind, coins, dollars = 0, paidIn = 0 }: Postback) {
  const extra = { appId: packageId }
  if (kind !== 'purchase') {
    user.earn({ type: kind === 'task' ? 'adjoeAdvanced' : 'adjoePlaytime', amount: coins, extra })
    return
  }
  user.engagement.purchases.push({ packageId, dollars, at: user.clock.now() })
  user.tell('fb_events', { type: 'fb', eventName: 'revenueScore', value: dollars })
  user.clock.later(paidIn, at => {
    user.book('adjoeInAppPurchase', coins, extra, at)
    user.tell('external_unique_reward', { type: 'IAP', amount: coins, packageId })
  })
}
