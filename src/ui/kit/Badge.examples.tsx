/*
 * Shows the badge with its default coin, another picture and a failure.
 */
import { Badge } from './Badge'
import { Pictures } from './Pictures'

export const examples = {
  'Coins won': () => <Badge />,
  'Something won': () => <Badge image={Pictures.banknote} />,
  Failed: () => <Badge image={Pictures.flyingMoney} isFailure />,
}
