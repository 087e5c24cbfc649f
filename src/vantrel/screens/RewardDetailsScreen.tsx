import { Placeholder } from './Placeholder'

export const RewardDetailsScreen = () => <Placeholder name="Reward details" />
