import { Placeholder } from './Placeholder'

export const AcceptTosScreen = () => <Placeholder name="Accept the terms" />
