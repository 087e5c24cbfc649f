import { isMissing } from './build'
import { findWrongProperty } from './signatures'

type Properties = Record<string, unknown>
type State = { disabled?: boolean } | null

/** A view as the phone's own half knows it. React Native never changes one: it makes the next version. */
export class View {
  constructor(
    readonly tag: number,
    readonly name: string,
    readonly props: Properties,
    readonly children: View[],
    /** What React Native calls it when something happens to it. */
    readonly instance: unknown,
  ) {}

  next(props: Properties, children: View[] = []): View {
    return new View(this.tag, this.name, { ...this.props, ...props }, children, this.instance)
  }

  /** Itself and all that lies in it. */
  get all(): View[] {
    return [this, ...this.children.flatMap(child => child.all)]
  }

  /** The same without what the phone keeps from the user, such as a sheet that is still below the screen. */
  get exposed(): View[] {
    if (this.props.importantForAccessibility === 'no-hide-descendants') return []
    return [this, ...this.children.flatMap(child => child.exposed)]
  }

  get text(): string {
    return this.name === 'RCTRawText' ? String(this.props.text) : this.children.map(({ text }) => text).join('')
  }

  /** As the phone would read it out. */
  get label(): string {
    const texts = this.all.filter(({ name }) => name === 'RCTText').map(({ text }) => text)
    return String(this.props.accessibilityLabel ?? texts.join(' '))
  }

  get canBePressed(): boolean {
    const { accessible, accessibilityState } = this.props as { accessible?: boolean; accessibilityState?: State }
    return accessible === true && !accessibilityState?.disabled
  }
}

type Tell = (instance: unknown, event: string, details: object) => void

/** The half of React Native that draws: it keeps what it is told to draw. Each view is as large as the screen. */
export class Views {
  private readonly screens = new Map<number, View[]>()
  private readonly measured = new Set<number>()
  private tellReact: Tell = () => {}

  constructor(private readonly onFault: (fault: string) => void) {}

  get exposed(): View[] {
    return this.roots.flatMap(({ exposed }) => exposed)
  }

  private get roots(): View[] {
    return [...this.screens.values()].flat()
  }

  tell(view: View, event: string, details: object) {
    this.tellReact(view.instance, event, { ...details, target: view.tag })
  }

  /** The app finds it under the name `nativeFabricUIManager`. */
  readonly manager = {
    createNode: (tag: number, name: string, _screen: number, props: Properties | null, instance: unknown) =>
      this.check(new View(tag, name, props ?? {}, [], instance)),
    cloneNodeWithNewChildren: (view: View) => view.next({}),
    cloneNodeWithNewProps: (view: View, props: Properties) => this.check(view.next(props, view.children)),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Properties) => this.check(view.next(props)),
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (screen: number, views: View[]) => {
      this.screens.set(screen, views)
      setImmediate(() => this.measure())
    },
    registerEventHandler: (tell: Tell) => {
      this.tellReact = tell
    },
    setIsJSResponder() {},
    dispatchCommand() {},
    sendAccessibilityEvent() {},
  }

  private check(view: View): View {
    const [picture] = [view.props.src ?? view.props.source ?? []].flat() as { uri?: string }[]
    const fault = isMissing(picture?.uri ?? '')
      ? `there is no ${picture.uri}`
      : findWrongProperty(view.name, view.props)
    if (fault) this.onFault(`${view.name}: ${fault}`)
    return view
  }

  private measure() {
    for (const view of this.roots.flatMap(({ all }) => all)) {
      if (!view.props.onLayout || this.measured.has(view.tag)) continue
      this.measured.add(view.tag)
      this.tell(view, 'topLayout', { layout: { x: 0, y: 0, width: 412, height: 892 } })
    }
  }
}
