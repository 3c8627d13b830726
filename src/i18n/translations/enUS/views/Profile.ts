export const Profile = {};
