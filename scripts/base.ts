// What the modules share comes to a container once, in the base bundle: all libraries that they import, by every path.
import '@noble/ciphers/aes.js';
import '@noble/hashes/hmac.js';
import '@noble/hashes/legacy.js';
import '@noble/hashes/sha2.js';
import '@noble/hashes/utils.js';
import '@react-native-async-storage/async-storage';
import '@react-navigation/native';
import '@react-navigation/stack';
import 'react';
import 'react/jsx-runtime';
import {
  AccessibilityInfo,
  ActivityIndicator,
  Animated,
  AppRegistry,
  AppState,
  BackHandler,
  FlatList,
  Image,
  KeyboardAvoidingView,
  Linking,
  PanResponder,
  Pressable,
  RefreshControl,
  ScrollView,
  Text,
  TextInput,
  useWindowDimensions,
  View,
} from 'react-native';
import 'react-native-gesture-handler';
import 'react-native-safe-area-context';
import 'react-native-screens';
import 'react-native-svg';
import 'zustand';
import 'zustand/shallow';
import 'zustand/vanilla';

/** Held here too, but run only for a screen that needs one: an older host app lacks their native halves. */
export const webView = () => require('react-native-webview');
export const keychain = () => require('react-native-keychain');
export const maps = () => require('react-native-maps');
export const geolocation = () => require('@react-native-community/geolocation');

/** React Native makes each of its parts when it is first named. Here it makes those that screens consist of. */
export const parts = [
  AccessibilityInfo,
  ActivityIndicator,
  Animated.ScrollView,
  Animated.View,
  AppRegistry,
  AppState,
  BackHandler,
  FlatList,
  Image,
  KeyboardAvoidingView,
  Linking,
  PanResponder,
  Pressable,
  RefreshControl,
  ScrollView,
  Text,
  TextInput,
  useWindowDimensions,
  View,
  // What it keeps of each view and text that it draws.
  globalThis.Document,
  globalThis.HTMLElement,
  globalThis.Text,
];
