/*
 * Checks how deployment settings are cleaned and merged. Each module is required inside the
 * callback because it works out its values while loading.
 */
import { loadWithSettings } from '@/testing/loadWithSettings'

test('the address of the backend works with a slash at its end', () => {
  const config = loadWithSettings(
    { API_URL: 'https://api.example/v/' },
    () => require('./brandAppConfig') as typeof import('./brandAppConfig'),
  )
  expect(config.brandAppConfig.tosLink).toBe('https://api.example/v/legal/v1/terms')
})

test('what a shell leaves empty stays as it was set', () => {
  const { settings } = loadWithSettings(
    { ZENDESK_DOMAINS: '', FLAVOR: 'tillmoss' },
    () => require('./settings') as typeof import('./settings'),
  )
  // FLAVOR shows that a filled value does override, while the empty one beside it is ignored.
  expect(settings).toMatchObject({ ZENDESK_DOMAINS: 'zendesk.com zdusercontent.com', FLAVOR: 'tillmoss' })
})
