import { ActivityIndicator, Text } from 'react-native';
import { theme } from '@/platform/config';
import { usePagedList } from '@/state/lists/usePagedList';
import { useLanguage } from '@/texts/LanguageContext';
import { DataModal } from '@/ui/dialogs/DataModal';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { Like } from '@/ui/likes/Like';
import { votersInTurn, type GetVoters, type Voter } from './votersInTurn';

interface VotedOption {
  _id: string;
  title?: string;
  votersCount: number;
}

interface Props {
  pollId: string;
  surveyTitle?: string;
  options: readonly VotedOption[];
  getVoters: GetVoters;
  handleModal: () => void;
}

type Row = { key: string } & ({ option: VotedOption } | { voter: Voter } | { note: 'noVotes' | 'loading' });

const keyOf = ({ option, _id }: Voter) => `${option} ${_id}`;

/** Each option, followed by its voters. */
function rowsOf(options: readonly VotedOption[], voters: readonly Voter[], loading: boolean): Row[] {
  const votersOf = ({ _id }: VotedOption) => voters.filter(({ option }) => option === _id);
  const next = loading ? options.find((option) => votersOf(option).length < option.votersCount) : undefined;
  return options.flatMap((option): Row[] => [
    { key: option._id, option },
    ...votersOf(option).map((voter) => ({ key: keyOf(voter), voter })),
    ...(option === next ? [{ key: 'loading', note: 'loading' } as const] : []),
    ...(option.votersCount === 0 ? [{ key: `${option._id} none`, note: 'noVotes' } as const] : []),
  ]);
}

export function SurveyVotesModal({ pollId, surveyTitle, options, getVoters, handleModal }: Props) {
  const { surveys } = useLanguage();
  const votersAfter = votersInTurn(options.map(({ _id }) => _id), getVoters);
  const voters = usePagedList<Voter>({ question: ['voters', pollId], load: async (_page, before) => ({ items: await votersAfter(before?.items.at(-1)) }), idOf: keyOf });
  const list = {
    ...voters,
    items: rowsOf(options, voters.items, voters.loading),
    refresh: undefined,
    refreshing: true, // a row of the list shows that more voters are being loaded
  };

  const noVotes = <Text className="px-4 font-regular text-sm text-muted">{surveys.noVotes}</Text>;
  const renderRow = (row: Row) => {
    if ('voter' in row) return <Like like={row.voter} onCloseModal={handleModal} />;
    if ('note' in row) return row.note === 'loading' ? <ActivityIndicator color={theme.BUTTON_SECONDARY} className="py-4" /> : noVotes;
    const { title = '', votersCount } = row.option;
    return <SectionTitle title={`${title}: ${votersCount} ${votersCount === 1 ? surveys.votes.single : surveys.votes.multiple}`} />;
  };

  return (
    <DataModal
      modalTitle={surveys.votesModalTitle}
      modalHandler={handleModal}
      list={list}
      expected={options.reduce((sum, { votersCount }) => sum + 1 + votersCount, 1)}
      keyOf={({ key }) => key}
      renderItem={renderRow}
      empty={noVotes}
      header={<Text className="px-4 pt-4 font-heading-bold text-lg text-text">{surveyTitle}</Text>}
    />
  );
}
