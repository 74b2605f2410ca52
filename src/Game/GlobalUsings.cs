global using System.Numerics;
global using Fenholt.Engine;
