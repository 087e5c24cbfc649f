import { Placeholder } from './Placeholder'

export const GamesPreviewScreen = () => <Placeholder name="Games preview" />
