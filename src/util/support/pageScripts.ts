import { getOrigins } from '@/core/origins'
import { settings } from '@/core/settings'
import { FALLBACK_BASE_URL, SUPPORT_FORM_ID, ZENDESK_BASE_URL } from './helpCenter'

/** A field of the help centre's request form. It is filled by the app, and hidden where it has a class. */
export interface SupportFormField {
  className: string
  inputId: string
  value?: string
  type?: string
  checked?: boolean
}

const REQUEST_FORM = `/requests/new?ticket_form_id=${SUPPORT_FORM_ID}`

/** Leads to the app's request form and fills it. */
export function generateSupportFormJs(fields: SupportFormField[], extraScript = ''): string {
  const inputs = fields.map(({ className, inputId, value = '', type, checked }) => ({
    className,
    inputId,
    content: type === 'checkbox' || typeof checked === 'boolean' ? { checked: checked === true } : { value },
  }))
  const script = onOwnPages(`
    for (const link of [...document.querySelectorAll('a[href*="requests/new"]')].slice(0, 3)) {
      link.href = ${toScriptText(`/hc${REQUEST_FORM}`)};
    }
    for (const { className, inputId, content } of ${toScriptText(inputs)}) {
      const [field] = document.getElementsByClassName(className);
      if (field) field.style.display = 'none';
      const input = document.getElementById(inputId);
      if (!input) continue;
      Object.assign(input, content);
      for (const type of ['change', 'input']) input.dispatchEvent(new Event(type, { bubbles: true }));
    }`)
  return script + extraScript
}

/** Opens the support chat and tells it who is there. */
export function getTidioScript(userId: string, advertisingId: string, properties: object): string {
  const { TIDIO_SCRIPT_HOST: host, TIDIO_WIDGET_KEY: key } = settings
  if (!host || !key) return ''
  const visitor = { distinct_id: userId, name: `Anonymous#${userId.slice(0, 5)}` }
  const contact = { uuid: userId, gaid: advertisingId, ...properties }
  return onOwnPages(`
    document.tidioIdentify = ${toScriptText(visitor)};
    const introduce = () => window.tidioChatApi.setContactProperties(${toScriptText(contact)});
    if (window.tidioChatApi) window.tidioChatApi.on('ready', introduce);
    else document.addEventListener('tidioChat-ready', introduce);
    const widget = document.createElement('script');
    widget.async = true;
    widget.src = ${toScriptText(`https://${host}/${key}.js`)};
    document.body.append(widget);`)
}

/** The app's request form in place of the general one, and the help centre's own widget. */
export function getChatBotJs(): string {
  return onOwnPages(`${loadHelpWidget()}
    document.addEventListener('click', event => {
      if (!event.target.closest('a[href*="/requests/new"]')) return;
      event.preventDefault();
      location.href = ${toScriptText(FALLBACK_BASE_URL + REQUEST_FORM)};
    }, true);`)
}

function loadHelpWidget(): string {
  const { ZENDESK_SNIPPET_URL: snippet, ZENDESK_WIDGET_KEY: key } = settings
  if (!snippet || !key) return ''
  const widgetSettings = { webWidget: { navigation: { inNewTab: false }, chat: { suppress: true } } }
  return `
    if (location.href.includes('/categories')) {
      const widget = document.createElement('script');
      widget.id = 'ze-snippet';
      widget.src = ${toScriptText(`${snippet}?key=${encodeURIComponent(key)}`)};
      widget.onload = () => {
        window.zESettings = ${toScriptText(widgetSettings)};
      };
      document.body.append(widget);
    }`
}

/**
 * The scripts go into whatever page a web view loads, but what they hold of the user is for our own pages alone. The
 * check calls nothing, since a page can put its own functions in place of the built-in ones.
 */
function onOwnPages(script: string): string {
  const checks = getOrigins([settings.API_URL, ZENDESK_BASE_URL]).map(
    origin => `location.origin === ${toScriptText(origin)}`,
  )
  return `if (${checks.join(' || ') || false}) {${script}\n}\ntrue;\n`
}

/** JSON without the characters that would end the script or one of its lines. */
function toScriptText(value: unknown): string {
  return JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    character => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )
}
