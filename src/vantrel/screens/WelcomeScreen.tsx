import { i18n } from '@/core/i18n/i18n'
import { getAppName } from '@/util/brand'
import { Placeholder } from './Placeholder'

export const WelcomeScreen = () => <Placeholder name={i18n.t('WELCOME_TO_APP', { app: getAppName() })} />
