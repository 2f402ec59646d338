import { resetPassword, signIn, updatePassword } from './account';
import { putAds } from './ads';
import { handleResponse } from './directRequest';
import { addEventGuest, addEventMember, getAutocompletes, getEventById, removeEvent, removeEventMember, updateEvent } from './events';
import {
  getCommentsLikes,
  getEventCommentLikes,
  getPostLikes,
  likeComment,
  likeEventComment,
  likePost,
  unlikeComment,
  unlikeEventComment,
  unlikePost,
} from './likes';
import { becomeMentee, becomeMentor, mentoringDeleteProfile, mentoringUpdateProfile } from './mentoring';
import { sendMessageNotification } from './notifications';
import {
  editOwnerAvatar,
  getOwnerProfile,
  getUserProfile,
  getUsersByIds,
  updateUser,
  updateUserNotifications,
  updateUserPassword,
} from './profile';
import { declineRequest, getRequest, getUserRequests, handleRequest, sendReport, sendRequest } from './requests';
import { getZorvelNames } from './zorvel';

export const endpoints = {
  getZorvelNames,
  getOwnerProfile,
  getUserProfile,
  getUsersByIds,
  editOwnerAvatar,
  updateUser,
  updateUserPassword,
  updateUserNotifications,
  mentoringUpdateProfile,
  mentoringDeleteProfile,
  becomeMentor,
  becomeMentee,
  signIn,
  resetPassword,
  updatePassword,
  sendMessageNotification,
  getUserRequests,
  getRequest,
  handleRequest,
  sendRequest,
  sendReport,
  declineRequest,
  putAds,
  getPostLikes,
  getCommentsLikes,
  getEventCommentLikes,
  likePost,
  unlikePost,
  likeComment,
  unlikeComment,
  likeEventComment,
  unlikeEventComment,
  getEventById,
  addEventMember,
  removeEventMember,
  addEventGuest,
  getAutocompletes,
  updateEvent,
  removeEvent,
  handleResponse,
};
