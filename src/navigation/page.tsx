import { Component, type ComponentType, lazy, type ReactNode, Suspense, useReducer } from 'react';
import { PageTrouble } from '@/ui/PageTrouble';
import { Waiting } from '@/ui/Waiting';
import type { Load } from './routes';

/** Keeps a page that fails from taking the app with it: it tells so and offers to try again. */
class Guard extends Component<{ children: ReactNode; again: () => void }, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch(error: unknown) {
    console.error('A page failed.', error);
  }
  override render() {
    return this.state.failed ? <PageTrouble onRetry={this.props.again} /> : this.props.children;
  }
}

/** A page that comes when it is first shown. If the network fails it meanwhile, the next try loads it anew. */
export function page(load: Load): ComponentType {
  const create = () => lazy(load as () => Promise<{ default: ComponentType }>);
  let Loaded = create();
  return function Page(props) {
    const [tries, again] = useReducer((count: number) => {
      Loaded = create();
      return count + 1;
    }, 0);
    return (
      <Guard key={tries} again={again}>
        <Suspense fallback={<Waiting />}>
          <Loaded {...props} />
        </Suspense>
      </Guard>
    );
  };
}
