import { Placeholder } from './Placeholder'

export const RejectTosScreen = () => <Placeholder name="Reject the terms" />
