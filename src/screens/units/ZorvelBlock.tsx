/*
 * Draws the head of a unit's page: name and edit button, photos, description, details and admins.
 * A part becomes editable only when the edit mode and the right to that part come together, so a
 * member may get an input for the email and see the rest as plain text. Editors work on the shared
 * texts, while the reading views take their values from the unit.
 */
import { Suspense } from 'react';
import { Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import type { ZorvelRecord } from '@/api/zorvel';
import { useLanguage } from '@/texts/LanguageContext';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Loader } from '@/ui/frame/Loader';
import { EditBtn } from '@/ui/press/EditBtn';
import { HtmlPost } from '@/ui/words/HtmlPost';
import type { rightsIn } from './zorvelRights';
import { UnitMember } from './UnitMember';
import type { ZorvelTexts } from './useZorvelTexts';
import { ZorvelDetails } from './ZorvelDetails';
import { ZorvelPhotos } from './ZorvelPhotos';

/**
 * Imported on demand, so that reading the page doesn't need the editor's code. That is why a
 * Suspense with a loader stands around it below.
 */
const DescriptionEditor = lazyScreen(async () => (await import('./DescriptionEditor')).DescriptionEditor);

interface Props {
  unit: ZorvelRecord;
  /**
   * One object for the description and the details, so ZorvScreen can finish them together.
   */
  texts: ZorvelTexts;
  rights: ReturnType<typeof rightsIn>;
  isEditing: boolean;
  /**
   * The result is ignored, so the async handlers of ZorvScreen fit here.
   */
  onEdit: () => unknown;
  /** The owner of the photos while they are edited. */
  photoOwner?: string;
  /**
   * Handed on to the photos. ZorvScreen uses it to stop the scrolling of the list.
   */
  onDrag: (isDragged: boolean) => void;
}

export function ZorvelBlock({ unit, texts, rights, isEditing, onEdit, photoOwner, onDrag }: Props) {
  const { zorvelScreen: labels } = useLanguage();
  // Has a right of its own, apart from rights.all. It also brings up the section for a unit
  // without a description, so that one can be begun; a reader gets no label without a text.
  const editsDescription = isEditing && rights.description;
  // An entry without a user drops out, because flatMap flattens the empty list put in its place:
  // [{ user: a }, {}] gives [a].
  const admins = (unit.admins ?? []).flatMap(({ user }) => user ?? []);
  return (
    <View className="gap-4 pb-4">
      <View className="flex-row items-center gap-3 px-4">
        <Text selectable role="heading" aria-level={1} className="flex-1 font-heading-bold text-[1.375rem] leading-7 text-text">{unit.zorvelname}</Text>
        <EditBtn showButton={rights.any} editMode={isEditing} onPress={onEdit} />
      </View>
      <View className="gap-4 px-4">
        <ZorvelPhotos unit={unit} owner={photoOwner} onDrag={onDrag} />
        {(editsDescription || unit.description) && (
          <View className="gap-1">
            <Text className="font-medium text-sm text-muted">{labels.info}</Text>
            {editsDescription ? (
              <Suspense fallback={<View className="h-40"><Loader isLoading positionRelative /></View>}>
                <DescriptionEditor html={texts.valueOf('description')} onChange={(html) => texts.type('description', html)} onBlur={() => texts.leave('description')} />
              </Suspense>
            ) : (
              <HtmlPost html={unit.description ?? ''} fontSize={16} />
            )}
          </View>
        )}
        <ZorvelDetails unit={unit} texts={texts} canEdit={(field) => isEditing && (field === 'email' ? rights.email : rights.all)} />
      </View>
      {admins.length > 0 && (
        <View>
          <Text role="heading" aria-level={2} className="px-4 font-heading-bold text-lg text-text">{labels.admins}</Text>
          {admins.map((admin) => <UnitMember key={admin._id} member={admin} charge={chargeIn(unit, admin)} />)}
        </View>
      )}
    </View>
  );
}

/** The membership of an admin names the unit by its id where others have its name. */
const chargeIn = ({ _id }: ZorvelRecord, { zorv }: UserProfile) => zorv?.find((each) => each.zorvelname === _id || each._id === _id)?.charge;
