import { Placeholder } from './Placeholder'

export const RewardsScreen = () => <Placeholder name="Rewards" />
