import { Placeholder } from './Placeholder'

export const DiscoverScreen = () => <Placeholder name="Discover" />
