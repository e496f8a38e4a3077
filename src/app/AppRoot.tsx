import { useEffect, useMemo, useState } from 'react';
import { AppRootContext, readRemoteConfiguration, unconfigured } from '@/services/remoteConfiguration';
import { LayerHost } from '@/ui/LayerHost';
import { Pages } from './pages/Navigator';
import { type RestOfApp, restOfApp } from './restOfApp';
import { hasStartedUp, startUp } from './startUp';
import { Touches } from './Touches';

/** What belongs to the app as a whole: its start, its pages, and the layers above all of them. */
export function AppRoot() {
  const [loading, setLoading] = useState(!hasStartedUp());
  const [remote, setRemote] = useState(unconfigured);
  const [rest, setRest] = useState<RestOfApp>();
  useEffect(() => {
    startUp().finally(() => {
      setLoading(false);
      readRemoteConfiguration().then(setRemote, () => {});
    });
    restOfApp.then(setRest);
  }, []);
  // One and the same element, so that what changes around the pages draws none of them again.
  const pages = useMemo(() => <Pages routes={rest?.stacks} />, [rest]);
  return (
    <AppRootContext.Provider value={remote}>
      <Touches>
        <LayerHost>{!loading && pages}</LayerHost>
        {rest && <rest.Layers />}
      </Touches>
    </AppRootContext.Provider>
  );
}
