/*
 * Shows a game as a list of buttons that stand for playing, finishing tasks and buying. Tasks and
 * purchases are written to the phone's state and told to the backend at once. Coins for playing
 * time are settled only on leaving, from the time that the phone's clock has moved since the game
 * was opened.
 */
import { tellBackend, whenTold } from './backend'
import { coverOf, iconOf, type SimulatedApp } from './games'
import { button, element, image, openScreen, returnToApp } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'
import { CASHBACK_DELAY, CASHBACK_PER_DOLLAR, toStudioApp } from './toStudioApp'

/** Minutes that a task takes. */
const TASK_MINUTES = 5
/**
 * In dollars; also the factor for the cashback coins.
 */
const PRICE = 5

/** A game being played: each press is so much play, for which the phone's clock moves on. */
export function openGame(phone: SimulatedPhone, app: SimulatedApp) {
  const { state } = phone
  const { packageName, campaign } = app
  const startedAt = Date.now()
  const tell = (content: object) =>
    tellBackend('/offerwall/postback', { userId: state.playtimeUserId, packageId: packageName, ...content })

  const finish = (name: string, coins: number) => {
    passTime(phone, TASK_MINUTES)
    // The time has passed already, so the date is that of the task's end. The task's name is the
    // key by which the screen later leaves it out.
    state.finishedTasks[packageName] = { ...state.finishedTasks[packageName], [name]: new Date().toISOString() }
    tell({ kind: 'task', coins })
  }
  const buy = () => {
    const coins = PRICE * CASHBACK_PER_DOLLAR
    state.purchases[packageName] = [...(state.purchases[packageName] ?? []), { at: Date.now(), coins }]
    tell({ kind: 'purchase', coins, dollars: PRICE, paidIn: CASHBACK_DELAY })
  }
  const paidForPlay = () => {
    // Sums the levels that are marked as rewarded by now; those still open count as 0.
    const levels = toStudioApp(app, phone.progressOf(app)).eventConfig?.timeBasedActions ?? []
    return levels.reduce((sum, { rewardedAt, amount = 0 }) => sum + (rewardedAt ? amount : 0), 0)
  }
  const leave = async () => {
    const paidBefore = paidForPlay()
    // Play is recorded between two readings of the sum, so only newly reached levels are paid: 180
    // coins before and 360 after make 180.
    phone.play(packageName, Math.round((Date.now() - startedAt) / 1000))
    const coins = state.isUsageAccessGranted ? paidForPlay() - paidBefore : 0
    if (coins > 0) tell({ kind: 'playtime', coins })
    // The app comes back to the front only after this, and can then find the new coins at the
    // backend.
    await whenTold()
  }

  return openScreen(
    'game',
    redraw => {
      const choice = (text: string, pay: string, act: () => void) =>
        button(
          element('span', '', text, element('small', '', pay)),
          () => {
            // The actions may change the state without saving it, hence the save. Redrawing then
            // brings up the next task.
            act()
            phone.save()
            redraw()
          },
          'phone-choice',
        )
      const finished = state.finishedTasks[packageName] ?? {}
      const isOpen = ([name]: [string, ...unknown[]]) => !finished[name]
      const nextTasks = (campaign?.tasks ?? []).filter(isOpen).slice(0, 1)
      const bonusTasks = (campaign?.bonusTasks ?? []).filter(isOpen)
      return [
        image(campaign ? coverOf(app) : iconOf(app), campaign ? 'phone-cover' : 'phone-icon phone-big'),
        element('h1', '', app.name),
        element('p', '', `You have played for ${Math.floor((Date.now() - startedAt) / 60_000)} min`),
        ...[10, 60].map(minutes => choice(`Play for ${minutes} min`, '', () => passTime(phone, minutes))),
        ...nextTasks.map(([name, coins]) => choice(name, `${coins} coins`, () => finish(name, coins))),
        ...bonusTasks.map(([name, coins, timedCoins = coins, hours = 0]) => {
          // With 800 coins, 2400 timed and 6 hours, a press pays 2400 until six hours after the
          // installation. The amount is fixed when the screen is drawn, so a button pays what it
          // shows.
          const isInTime = Date.now() < Date.parse(state.installed[packageName]) + hours * 3_600_000
          const pay = isInTime ? timedCoins : coins
          return choice(name, `${pay} coins`, () => finish(name, pay))
        }),
        ...(campaign?.hasCashback ? [choice(`Buy a treasure for $${PRICE}`, 'with cashback', buy)] : []),
        button('Back to the app', returnToApp),
      ]
    },
    leave,
  )
}

/** The phone's clock moves on, and the backend's with it. */
export function passTime(phone: SimulatedPhone, minutes: number) {
  // Kept in milliseconds: 10 minutes add 600,000.
  phone.state.clockAhead += minutes * 60_000
  phone.save()
  // The backend gets the whole lead, not the step, just as when the page starts.
  tellBackend('/sandbox', { ahead: phone.state.clockAhead })
}
