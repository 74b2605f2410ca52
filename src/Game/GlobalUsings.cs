global using System.Numerics;
global using Fenholt.Actors;
global using Fenholt.Buildings;
global using Fenholt.Data;
global using Fenholt.Developer;
global using Fenholt.Effects;
global using Fenholt.Enemies;
global using Fenholt.Engine;
global using Fenholt.Level;
global using Fenholt.Meta;
global using Fenholt.Places;
global using Fenholt.Services;
global using Fenholt.Startup;
global using Fenholt.Story;
global using Fenholt.UI;
global using Fenholt.Units;
global using Timer = Fenholt.Actors.Timer;
global using static Fenholt.Actors.IDamageable;
global using Environment = System.Environment;

// What the cloud stores is maps of fields in the order in which they were written.
global using FieldMap = System.Collections.Generic.OrderedDictionary<string, object?>;
