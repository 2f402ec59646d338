import { useState } from 'react';
import { Text } from 'react-native';
import { State } from '@/app/development/State';
import { usePollDraft } from '@/ui/polls/usePollDraft';
import type { SurveyQuestionFormValues } from '@/ui/polls/initialSurvey';
import { TextField } from '@/ui/writing/TextField';
import { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';

function Bar({ refuses = false }) {
  const writing = useWriting<SurveyQuestionFormValues>(`kit/${refuses ? 'refused' : 'writing'}`);
  const { bar, editor } = usePollDraft(writing.owner, writing.along, writing.setAlong);
  const [sent, setSent] = useState('');
  const send = () =>
    void writing.send((draft) => {
      if (refuses) return Promise.reject({ message: 'Heute nicht.' });
      setSent(JSON.stringify(draft, null, 1));
      return Promise.resolve();
    });
  return (
    <>
      <WritingBar writing={writing} placeholder="Schreibe hier eine Nachricht" onSend={send} {...bar}>
        <Text className="px-2 font-regular text-sm text-muted">Antwort an Anna Müller</Text>
      </WritingBar>
      {editor}
      <Text className="font-regular text-xs text-text">{sent}</Text>
    </>
  );
}

function Subject() {
  const [value, setValue] = useState('');
  return <TextField value={value} onChangeHandler={setValue} label="Betreff" uneditableValue="[Anna Müller] " owner="kit/subject" />;
}

export const Writing = () => (
  <>
    <State name="The bar, with a poll and a line above the text">
      <Bar />
    </State>
    <State name="What is refused comes back">
      <Bar refuses />
    </State>
    <State name="A field with a prefix that stays, and with files">
      <Subject />
    </State>
  </>
);
