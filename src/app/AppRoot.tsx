import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pages } from '@/navigation/Navigator';
import { AppRootContext, readRemoteConfiguration, unconfigured } from '@/services/remoteConfiguration';
import { AlertBanner } from './AlertBanner';
import { ForceUpdateScreen, MaintenanceScreen } from './BlockingNotice';
import { IdleSession } from './IdleSession';
import { startUp } from './startUp';

/** One and the same element, so that what changes around the pages draws none of them again. */
const pages = <Pages />;

/** What belongs to the app as a whole: its start, its pages, and the layers above all of them. */
export function AppRoot() {
  const [loading, setLoading] = useState(true);
  const [remote, setRemote] = useState(unconfigured);
  useEffect(() => {
    startUp().finally(() => {
      setLoading(false);
      readRemoteConfiguration().then(setRemote, () => {});
    });
  }, []);
  return (
    <AppRootContext.Provider value={remote}>
      <IdleSession>
        <View style={StyleSheet.absoluteFill}>{!loading && pages}</View>
        <AlertBanner />
        {remote.applicationMaintenanceMode && <MaintenanceScreen />}
        {remote.applicationForceUpdate && <ForceUpdateScreen />}
      </IdleSession>
    </AppRootContext.Provider>
  );
}
