/** Pull to refresh, for any scrolling view: `refreshControl={<RefreshControl refreshing={…} onRefresh={…} />}`. */
export { RefreshControl } from 'react-native';
