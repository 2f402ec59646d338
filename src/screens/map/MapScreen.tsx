import { useQuery } from '@tanstack/react-query';
import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';
import { mapGetMarkers } from '@/api/map';
import { queryClient } from '@/api/queryClient';
import { theme } from '@/platform/config';
import { MapView } from '@/platform/map/MapView';
import { selectCommonState } from '@/state/common';
import { reasonOf } from '@/state/reasonOf';
import { useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { useToolNames } from '@/texts/toolNames';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { TryAgain } from '@/ui/lists/TryAgain';
import { IconButton } from '@/ui/press/IconButton';
import { ClusterMembers } from './ClusterMembers';
import { pinsOf, unitNames, type EntryPin, type MapFilter } from './mapEntries';
import { MapFilters } from './MapFilters';
import { ClusterMark, CustomMarker, LabelBubble } from './MapMarks';
import { MapNotice } from './MapNotice';
import { useNotice } from './useNotice';

const germany = { latitude: 51.1657, longitude: 10.4515, span: 40 };

export function MapScreen() {
  const { drawer, mapScreen, profileDetails, privacy } = useLanguage();
  const spoken = useToolNames();
  const { customNavigate, canNavigate } = useCustomNavigation();
  const isGuest = useAppSelector(selectIsGuest);
  const { map_see_users_detailed: isDetailed } = useAppSelector(selectCommonState);
  const { data, fetchStatus, isError, error, refetch } = useQuery({ queryKey: ['map'], queryFn: mapGetMarkers, staleTime: Infinity }, queryClient);
  const names = unitNames(data);
  const [changed, setChanged] = useState<Partial<MapFilter>>({});
  const filter = { members: true, units: false, selected: names, ...changed };
  // Deferred, so that a tick shows before the map is drawn.
  const drawn = useDeferredValue(filter);
  const [crowd, setCrowd] = useState<EntryPin[]>();
  const notice = useNotice();

  const reload = async () => {
    await refetch();
    setChanged(({ selected: _all, ...boxes }) => boxes);
  };
  const openerOf = ({ entry: { _id, fullName } }: EntryPin) => {
    if (fullName) return () => customNavigate('Details', { screen: 'Details', params: { userId: _id, backRoute: 'MapScreen' } });
    if (!canNavigate('Suche', 'KorporationStack', 'ZorvelScreen')) return undefined;
    return () => customNavigate('Suche', { screen: 'KorporationStack', params: { screen: 'ZorvelScreen', params: { id: _id } } });
  };
  const labelOf = ({ entry: { fullName, zorvelname } }: EntryPin) => (isGuest ? mapScreen.appUser : fullName || zorvelname || '');
  const kinds = [drawn.members && profileDetails.user, drawn.units && profileDetails.clubLabelPlural].filter(Boolean).join(', ');

  return (
    <Layout
      headerComponent={
        <HeaderBar
          title={drawer.map}
          rightCorner={<IconButton icon="information-outline" color={theme.TOUCHABLE_PRIMARY} label={privacy.map.title} onPress={notice.open} />}
        />
      }
    >
      <MapFilters filter={filter} names={names} onChange={(changes) => setChanged((before) => ({ ...before, ...changes }))} />
      <View className="flex-1">
        <MapView
          pins={pinsOf(data, drawn)}
          start={germany}
          greatestZoom={isDetailed ? 20 : 12}
          onCrowd={isDetailed ? undefined : setCrowd}
          renderPin={(pin, onDrawn) => <CustomMarker pin={pin} onDrawn={onDrawn} />}
          renderCluster={(count, onDrawn) => <ClusterMark count={count} onDrawn={onDrawn} />}
          renderLabel={(pin) => <LabelBubble text={labelOf(pin)} />}
          openerOf={openerOf}
          nameOf={(spot) => (spot.cluster ? `${spot.cluster.count} ${kinds}` : labelOf(spot.pin))}
          names={{ map: drawer.map, closer: spoken('zoomIn'), further: spoken('zoomOut') }}
        />
        <Loader isLoading={fetchStatus !== 'idle'} />
        {isError && fetchStatus === 'idle' && (
          <View className="absolute inset-x-4 top-4 rounded-card bg-background py-2 shadow-card">
            <TryAgain reason={reasonOf(error)} onPress={refetch} />
          </View>
        )}
      </View>
      {crowd && <ClusterMembers pins={crowd} openerOf={openerOf} onClose={() => setCrowd(undefined)} />}
      {notice.isOpen && <MapNotice {...notice} onHidden={reload} />}
    </Layout>
  );
}
