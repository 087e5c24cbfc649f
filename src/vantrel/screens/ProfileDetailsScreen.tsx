import { Placeholder } from './Placeholder'

export const ProfileDetailsScreen = () => <Placeholder name="Profile page" />
