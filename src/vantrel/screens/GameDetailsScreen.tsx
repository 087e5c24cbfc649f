import { Placeholder } from './Placeholder'

export const GameDetailsScreen = () => <Placeholder name="Game details" />
