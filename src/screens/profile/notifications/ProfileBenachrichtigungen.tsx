import { useState } from 'react';
import type { MailingNotifyOptions } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { answered } from '@/state/actions/watch';
import { selectCommonState } from '@/state/common';
import { over } from '@/state/records/over';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserNotificationsRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { useKeptForm } from '@/ui/fields/useKeptForm';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { BerufHeading } from '../BerufHeading';
import { TabPage } from '../TabPage';
import { BenachrichtigungenItem } from './BenachrichtigungenItem';
import { mailOptions } from './mailOptions';
import { PushSettings } from './PushSettings';

/** Important ones: switching them off is asked about, and marked afterwards. */
type Warned = 'messages' | 'comments';

export function ProfileBenachrichtigungen() {
  const { profileNotifications: texts, profileBenachrichtigungenScreen: messages, btn } = useLanguage();
  const user = useAppSelector(selectUser);
  const { notifications_config: { own_post_notify: ownPosts = false } } = useAppSelector(selectCommonState);
  const dispatch = useAppDispatch();
  const [asking, setAsking] = useState<Warned>();
  const [warning, setWarning] = useState<Warned>();

  const stored = mailOptions(user?.mailingNotifyOptions, ownPosts);
  const { values, setFieldValue, submitForm } = useKeptForm<MailingNotifyOptions>('profile/notifications', {
    initialValues: stored,
    enableReinitialize: true,
    onSubmit: (options, _helpers, sent) =>
      dispatch(answered(updateUserNotificationsRequest((own) => over(mailOptions(own.mailingNotifyOptions, ownPosts), options, stored, ...sent)))),
  });

  const notificationHandler = (name: keyof MailingNotifyOptions, enabled: boolean) => setFieldValue(name, { enabled });
  const row = (name: 'contactRequests' | 'ownPosts', title: string) => (
    <BenachrichtigungenItem title={title} enabled={Boolean(values[name]?.enabled)} onSwitch={(enabled) => notificationHandler(name, enabled)} />
  );
  const warnedRow = (name: Warned, title: string) => (
    <BenachrichtigungenItem
      title={title}
      enabled={Boolean(values[name]?.enabled)}
      onSwitch={(enabled) => (enabled ? notificationHandler(name, true) : setAsking(name))}
      onWarning={() => setWarning(name)}
    />
  );
  const turnOff = () => {
    if (asking) void notificationHandler(asking, false);
    setAsking(undefined);
  };

  return (
    <TabPage withScale={false}>
      <BerufHeading title={texts.notificationsTitle} />
      <PushSettings />
      <BerufHeading title={texts.mailingTitle} />
      {row('contactRequests', texts.contactRequestsLabel)}
      {warnedRow('messages', texts.messagesLabel)}
      {warnedRow('comments', texts.commentsLabel)}
      {row('ownPosts', texts.ownPosts)}
      <BenachrichtigungenItem title={texts.postsLabel} enabled locked onSwitch={() => dispatch(showResponse({ message: messages.changesInChat }))} />
      <ButtonBackground label={btn.saveBtn} onPress={submitForm} />

      <AlertModal
        showModal={asking !== undefined}
        modalHandler={() => setAsking(undefined)}
        modalTitle={messages.areYouSure}
        message={asking === 'comments' ? messages.commentsWarning1 : messages.commentsWarning2}
      >
        <ButtonBackground label={messages.turnOff} background={theme.BUTTON_SECONDARY} onPress={turnOff} />
        <ButtonBackground label={messages.maybeLater} onPress={() => setAsking(undefined)} />
      </AlertModal>
      <AlertModal
        showModal={warning !== undefined}
        modalHandler={() => setWarning(undefined)}
        modalTitle={messages.notRecommended}
        message={warning === 'comments' ? messages.messagesWarning2 : messages.messagesWarning1}
      >
        <ButtonBackground label={messages.ok} onPress={() => setWarning(undefined)} />
      </AlertModal>
    </TabPage>
  );
}
