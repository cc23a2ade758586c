import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { TextInput } from 'react-native';

/** The least field that keeps what is typed: what typing in the app is measured against. */
function Field() {
  const [text, setText] = useState('');
  return <TextInput value={text} onChangeText={setText} />;
}

registerRootComponent(Field);
