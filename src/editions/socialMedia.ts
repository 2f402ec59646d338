export const socialMedia = [
  { label: 'Facebook', id: 'facebook' },
  { label: 'Instagram', id: 'instagram' },
  { label: 'WhatsApp', id: 'whatsapp' },
  { label: 'YouTube', id: 'youtube' },
  { label: 'Vimeo', id: 'vimeo' },
  { label: 'XING', id: 'xing' },
  { label: 'LinkedIn', id: 'linkedin' },
  { label: 'Snapchat', id: 'snapchat' },
  { label: 'TikTok', id: 'tiktok' },
  { label: 'Reddit', id: 'reddit' },
  { label: 'Twitter / X', id: 'twitter' },
  { label: 'Twitch', id: 'twitch' },
  { label: 'Tumblr', id: 'tumblr' },
  { label: 'Sonstige (bitte eingeben)', id: 'custom' },
] as const;

/** The icon for a link, found by the first word of its label. */
export function socialIcon(label: string) {
  const [name] = label.trim().toLowerCase().split(/\s/);
  const network = socialMedia.find(({ id }) => id === name)?.id;
  return network && network !== 'custom' ? network : 'globe';
}
