import { Placeholder } from './Placeholder'

export const GamesDashboardScreen = () => <Placeholder name="Games" />
