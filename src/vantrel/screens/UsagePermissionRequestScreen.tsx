import { Placeholder } from './Placeholder'

export const UsagePermissionRequestScreen = () => <Placeholder name="Usage permission" />
