import { Placeholder } from './Placeholder'

export const AgeAndGenderScreen = () => <Placeholder name="Age and gender" />
