global using UI.Popup;
