import { Placeholder } from './Placeholder'

export const TosDetailsScreen = () => <Placeholder name="Terms" />
