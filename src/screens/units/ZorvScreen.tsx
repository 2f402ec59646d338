/*
 * Shows a unit with its members and lets those with rights edit it. ZorvScreen takes the id from
 * the route, requests the record and the first page of members, and shows a loader or a retry
 * until there is a record. Unit then draws the searchable list with ZorvelBlock as its header, and
 * holds the edit mode that texts, photos and the changes of members depend on. Requests are
 * dispatched to the store, and the list is drawn from what the store holds.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { ZorvelRecord } from '@/api/zorvel';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { ifSoon } from '@/state/records/newest';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { addZorvelMember, getZorvel, getZorvMembers, removeZorvMember, shownZorvel, zorvMemberPages } from '@/state/zorvel';
import { useLanguage } from '@/texts/LanguageContext';
import { BackArrow } from '@/ui/frame/BackArrow';
import { Loader } from '@/ui/frame/Loader';
import { useSwipeLock } from '@/ui/frame/TopTabs';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { TryAgain } from '@/ui/lists/TryAgain';
import { fullName } from '@/ui/people/fullName';
import { MemberPicker } from '@/ui/people/MemberPicker';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { UnitMember } from './UnitMember';
import { useZorvelPhotos } from './useZorvelPhotos';
import { useZorvelTexts } from './useZorvelTexts';
import { ZorvelBlock } from './ZorvelBlock';
import { rightsIn } from './zorvelRights';

export function ZorvScreen() {
  const { id } = useRouteParams<'Suche', 'KorporationStack', 'ZorvelScreen'>();
  const dispatch = useAppDispatch();
  const { record, failed, reason } = shownZorvel.read(useAppSelector((state) => state.zorvel), id);

  // Kept apart from open, because the retry button calls it alone.
  const load = () => dispatch(getZorvel({ groupId: id }));
  // An effect event sees the current values without being a dependency, so the effect below runs
  // again only for another id.
  const open = useEffectEvent(() => {
    void load();
    // The empty query fits the empty search text that Unit begins with.
    void dispatch(getZorvMembers({ entity: id, page: 1, query: '' }));
  });
  useEffect(() => open(), [id]);

  // The record is looked at before the failure, so a failed reload doesn't hide a unit that can
  // still be shown. The key mounts Unit anew for another id, so neither the search text nor the
  // edit mode is carried over.
  if (record) return <Unit key={id} unit={record} />;
  return (
    <View className="flex-1 py-3 pl-1">
      <BackArrow />
      {failed ? <TryAgain alone reason={reason} onPress={load} /> : <Loader isLoading positionRelative />}
    </View>
  );
}

function Unit({ unit }: { unit: ZorvelRecord }) {
  const { _id: id } = unit;
  const { zorvelScreen, kreiseSettings } = useLanguage();
  const dispatch = useAppDispatch();
  // The whole zorvel state: the pages of the list are read from it, and MemberPicker gets its
  // zorvMembers.
  const members = useAppSelector((state) => state.zorvel);
  const user = useAppSelector(selectUser);
  const rights = rightsIn(unit, user);
  const [text, setText] = useState('');
  const [wantsToEdit, setEditing] = useState(false);
  // Worked out on each render, so the editing ends as soon as the rights are gone, even if the
  // wish is still in the state.
  const isEditing = wantsToEdit && rights.any;
  const [isPicking, setPicking] = useState(false);
  // Set while a photo is dragged, so that the list doesn't scroll under it.
  const [isDragging, setDragging] = useState(false);
  const texts = useZorvelTexts(unit);
  // The owner that comes back is what turns ZorvelPhotos from a gallery into an editor.
  const photoOwner = useZorvelPhotos(unit, isEditing && rights.photos);
  useSwipeLock(isEditing);

  const ask = (page: number, query = text) => void dispatch(getZorvMembers({ entity: id, page, query }));
  const search = (query: string) => {
    setText(query);
    // The query is passed along because text still has its old value here: after 'M', typing 'Mu'
    // would otherwise ask for 'M' again.
    ask(1, query);
  };
  // Further pages and a refresh keep the current search, as ask falls back to text. A refresh
  // starts at page 1 again.
  const list = { ...zorvMemberPages.read(members), loadMore: () => ask(zorvMemberPages.nextPage(members)), refresh: () => ask(1) };

  /** The member's rights here come from the own record, which changes when he adds or removes himself. */
  const changeMembers = async (memberId: string, change: Promise<unknown>) => {
    // The callers pass unwrapped promises, so a failed change throws here and the own record is
    // not renewed.
    await change;
    if (memberId === user?._id) dispatch(renewOwnRecord());
  };

  const begin = async () => {
    // Has to be done before the edit mode is set: the fields read their text from texts once, when
    // they mount.
    texts.begin(await ifSoon(dispatch(getZorvel({ groupId: id })).unwrap(), unit)); // the page may have been open for long
    ignoreNextTap(); // the same button ends it
    setEditing(true);
  };
  // finish decides whether the editing ends. With a falsy result the edit mode stays on, and the
  // fields remain open.
  const end = async () => setEditing(!(await texts.finish()));
  const toEditMode = isEditing ? end : begin;

  return (
    <>
      <SearchList
        list={list}
        onSearch={search}
        pause={500}
        placeholder={zorvelScreen.searchMember}
        scrollEnabled={!isDragging}
        beside={<BackArrow />}
        header={
          <>
            {/* During a search, the members stand alone. */}
            {(isEditing || !text) && (
              <ZorvelBlock unit={unit} texts={texts} rights={rights} isEditing={isEditing} onEdit={toEditMode} photoOwner={photoOwner} onDrag={setDragging} />
            )}
            <SectionTitle title={kreiseSettings.subscribers} onAdd={isEditing ? () => setPicking(true) : undefined} />
          </>
        }
        renderItem={(member) => (
          <UnitMember
            member={member}
            charge={member.charge}
            rightBlock={
              isEditing && (
                <RemoveButton
                  size={32}
                  of={fullName(member)}
                  onPress={() => changeMembers(member._id, dispatch(removeZorvMember({ zorvId: id, memberId: member._id })).unwrap())}
                />
              )
            }
          />
        )}
      />
      <MemberPicker
        open={isPicking}
        onClose={() => setPicking(false)}
        values={members.zorvMembers}
        onSelect={(member) => changeMembers(member._id, dispatch(addZorvelMember({ zorvId: id, memberId: member._id, member })).unwrap())}
      />
    </>
  );
}
