/*
 * Holds the catalogue of apps that the simulated phone knows, with what the offerwall pays for
 * each. Apps with a campaign are partner games and can be offered; the others are just there to be
 * the user's own. From this list come the offers, lengthened with sequels on demand, and the
 * addresses of the pictures. Package names tie it all together, as the phone's state keeps
 * installations, finished tasks and purchases under them.
 */
import { settings } from '@/core/settings'

/** A task and the coins that it pays. */
type Task = [name: string, coins: number]

/** What the offerwall pays for a game: by the minute, by the task, or by levels that only the game knows. */
export interface Campaign {
  type: 'offerwall' | 'advance' | 'advance_plus'
  /** Minutes that each level takes, and the coins for reaching it. */
  levels?: [minutes: number, coins: number][]
  /**
   * The order counts: the game's screen offers only the first one not yet finished. Finished tasks
   * are kept by name, so a name must occur once in a game, bonus tasks included.
   */
  tasks?: Task[]
  /** Some pay more coins to whoever is done in so many hours after the installation. */
  bonusTasks?: [...Task, timedCoins?: number, hours?: number][]
  /** Some levels pay more, one multiplier after the other. */
  multipliers?: [task: string, percentage: number, levels: number][]
  isPromoted?: boolean
  /**
   * Adds the purchase button to the game's screen.
   */
  hasCashback?: boolean
}

/**
 * The package name must be unique, and needs a dot: the picture's name is taken from the part
 * after it.
 */
export interface SimulatedApp {
  packageName: string
  name: string
  isGame: boolean
  category: string
  description: string
  /**
   * Without one, the app is never among the offered games, and its screen shows the icon in place
   * of a cover.
   */
  campaign?: Campaign
}

/**
 * The package name follows from the name: `Dragon & Dough` becomes `games.dragondough`. Everything
 * but the letters a to z is dropped, digits too, so two names must differ in their letters.
 * Renaming a game cuts it off from what a saved state holds about it.
 */
const game = (name: string, category: string, description: string, campaign?: Campaign): SimulatedApp => ({
  packageName: `games.${name.toLowerCase().replace(/[^a-z]/g, '')}`,
  name,
  isGame: true,
  category,
  description,
  campaign,
})

/**
 * What `more` contains comes last and so wins, even over the type and the tasks.
 */
const byTask = (tasks: Task[], more: Partial<Campaign> = {}): Campaign => ({ type: 'advance_plus', tasks, ...more })

/**
 * Other code leans on these entries. The payout test counts on the coins of the first game's
 * tasks, and the habits of a new phone name `games.wordorchard` and `games.pocketputt`, so changes
 * here need a look there.
 */
export const SIMULATED_APPS: SimulatedApp[] = [
  game(
    'Dragon & Dough',
    'Simulation',
    'Run a bakery with a dragon for an oven. Knead, bake and feed a whole kingdom before the dough runs away.',
    byTask(
      [
        ['Reach bakery level 5', 200],
        ['Reach bakery level 12', 600],
        ['Unlock the Honey Mill', 1500],
        ['Reach bakery level 25', 2800],
        ['Open the second bakery', 5000],
        ['Reach bakery level 50', 9000],
      ],
      {
        bonusTasks: [
          ['Reach bakery level 20', 800, 2400, 6],
          ['Bake 500 pretzels', 1200, 3600, 54],
        ],
      },
    ),
  ),
  game(
    'Sugar Volcano',
    'Puzzle',
    'Match sweets before the volcano does. Every chain makes it spit caramel over half the board.',
    byTask(
      [
        ['Melt the first caramel', 250],
        ['Reach level 10', 900],
        ['Clear the Lollipop Ridge', 2100],
        ['Reach level 40', 4500],
        ['Tame the volcano', 7000],
        ['Reach level 120', 12_000],
      ],
      { hasCashback: true, bonusTasks: [['Reach level 15 today', 1500, 5000, 24]] },
    ),
  ),
  game(
    'Comet Cats',
    'Arcade',
    'Steer a crew of astronaut cats through meteor showers, collect stardust and build the cosiest station in the galaxy.',
    {
      type: 'offerwall',
      levels: [
        [30, 180],
        [30, 180],
        [120, 600],
        [120, 540],
        [120, 600],
        [180, 900],
        [900, 5400],
      ],
    },
  ),
  game(
    'Puddle Pirates',
    'Adventure',
    'The smallest sea in the world has the greediest pirates. Sail it, plunder it, and mind the octopus.',
    byTask(
      [
        ['Hoist the first flag', 300],
        ['Find three bottles', 800],
        ['Win against the Octopus', 1900],
        ['Own five ships', 3600],
        ['Rule the puddle', 6000],
      ],
      { hasCashback: true },
    ),
  ),
  game(
    'Mosswood Keep',
    'Strategy',
    'Defend a castle of moss with frogs, mushrooms and good manners.',
    byTask(
      [
        ['Hold the gate for a night', 200],
        ['Train ten frogs', 700],
        ['Reach keep level 15', 1800],
        ['Win the Mushroom War', 4000],
        ['Reach keep level 40', 8500],
      ],
      { isPromoted: true, bonusTasks: [['Reach keep level 10', 900, 3000, 48]] },
    ),
  ),
  game(
    'Owl Post Express',
    'Simulation',
    'Letters never sleep, and neither do owls. Lay the tracks, sort the mail and be there by dawn.',
    {
      type: 'offerwall',
      levels: [
        [30, 150],
        [30, 150],
        [120, 600],
        [120, 700],
        [120, 800],
        [180, 1500],
        [900, 6000],
      ],
    },
  ),
  game('Turbo Carrots', 'Racing', 'Vegetables on wheels. Drift, squeeze past the turnips and win the Golden Fork.', {
    type: 'advance',
    tasks: [
      ['Win the first race', 300],
      ['Reach garage level 5', 1000],
      ['Win the Golden Fork', 5000],
    ],
  }),
  game(
    'Penguin Plumbers',
    'Puzzle',
    'Something drips at the South Pole. Turn the pipes, keep your feet dry and save the ice.',
    byTask([
      ['Fix the first leak', 250],
      ['Reach level 20', 900],
      ['Warm up the whale', 2200],
      ['Reach level 60', 4500],
      ['Save the ice', 7000],
    ]),
  ),
  game('Word Orchard', 'Word', 'Pick letters, grow words.'),
  game('Pocket Putt', 'Sport', 'Nine holes between two bus stops.'),
  game('Puzzle Parcel', 'Puzzle', 'Every parcel is a new picture.'),
  game('Dice District', 'Board', 'Roll, build, collect the rent.'),
  { packageName: 'tools.postbox', name: 'Postbox', isGame: false, category: 'Tools', description: 'Your mail.' },
]

/** So many partner games, to see how long lists behave: after the real ones come their sequels. */
export function offeredGames(count?: number): SimulatedApp[] {
  const games = SIMULATED_APPS.filter(({ campaign }) => campaign)
  // Without a count each partner game comes once. A smaller count cuts the list off, and 0 gives
  // an empty one.
  return Array.from({ length: count ?? games.length }, (_, index) => {
    const original = games[index % games.length]
    // With eight partner games, index 7 is still part 1, while index 8 starts part 2 with `Dragon
    // & Dough 2` and `games.dragondough2`. The package name gets the number too, so that each
    // sequel is installed and played on its own.
    const part = Math.floor(index / games.length) + 1
    return part === 1
      ? original
      : { ...original, name: `${original.name} ${part}`, packageName: `${original.packageName}${part}` }
  })
}

/** The backend has the pictures of the games; a sequel has those of the first part. */
const picture = ({ packageName }: SimulatedApp, type: string) =>
  `${settings.API_URL}/pictures/${packageName.split('.')[1].replace(/\d/g, '')}.${type}`

/**
 * `games.dragondough2` leads to `/pictures/dragondough.png` at the backend.
 */
export const iconOf = (app: SimulatedApp) => picture(app, 'png')
export const coverOf = (app: SimulatedApp) => picture(app, 'webp')
