global using System.Numerics;
global using Fenholt.Characters.Units;
global using Fenholt.Engine;
global using UI.Popup;
