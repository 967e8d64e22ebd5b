import '@expo/metro-runtime';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { memo } from 'react';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

// What our app is measured against: the same navigation and store, a plain list, nothing else.
type Cart = Record<number, number>;
const store = createStore((cart: Cart = {}, action: { type: string; id?: number }) =>
  action.id === undefined ? cart : { ...cart, [action.id]: (cart[action.id] ?? 0) + 1 },
);

const PICTURE =
  'data:image/svg+xml,%3Csvg xmlns=%22http://www.w3.org/2000/svg%22 width=%2264%22 height=%2264%22%3E%3Ccircle cx=%2232%22 cy=%2232%22 r=%2230%22 fill=%22%237b4%22/%3E%3C/svg%3E';
const rows = Array.from({ length: 300 }, (_, id) => ({ id, name: `Product ${id}` }));

const Row = memo(({ id, name }: { id: number; name: string }) => {
  const dispatch = useDispatch();
  const quantity = useSelector((cart: Cart) => cart[id] ?? 0);
  return (
    <View testID="card" style={{ flexDirection: 'row', height: 84, padding: 10, alignItems: 'center' }}>
      <Image source={{ uri: PICTURE }} style={{ width: 64, height: 64 }} />
      <View style={{ flex: 1, paddingHorizontal: 10 }}>
        <Text>{name}</Text>
        <Text>₹{20 + (id % 80)}</Text>
      </View>
      <Pressable role="button" onPress={() => dispatch({ type: 'ADD', id })}>
        <Text>{quantity ? `In cart: ${quantity}` : 'Add'}</Text>
      </Pressable>
    </View>
  );
});

function Home() {
  return (
    <FlatList
      testID="list"
      data={rows}
      keyExtractor={(row) => String(row.id)}
      renderItem={({ item }) => <Row id={item.id} name={item.name} />}
      getItemLayout={(_, index) => ({ length: 84, offset: 84 * index, index })}
    />
  );
}

const Stack = createNativeStackNavigator();

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
