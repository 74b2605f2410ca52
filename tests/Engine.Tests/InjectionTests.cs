/*
 * Checks when and from where components receive their services. Installers placed in the scene, or
 * a callback given to TestWorld.With, bind the services, and building the world injects them into
 * the components. The small components here record what they were given, or whether it was there
 * in time, and the tests read those records afterwards.
 */
namespace Fenholt.Engine.Tests;

public class InjectionTests
{
    sealed class Clock;

    sealed class NeedsClock : Component
    {
        [Inject] readonly Clock _clock = null!;

        public bool HadClockWhenCreated { get; private set; }

        /// <summary>
        /// Keeps the state at the moment of creation, since a look at the field afterwards could
        /// not tell an injection that came too late.
        /// </summary>
        protected override void OnCreated() => HadClockWhenCreated = _clock is not null;
    }

    sealed class ClockInstaller : Installer
    {
        public override void InstallBindings() => Bindings.Bind<Clock>();
    }

    sealed class Room(string name) : Component
    {
        public string Name { get; } = name;
    }

    sealed class RoomInstaller(Room room) : Installer
    {
        public override void InstallBindings() => Bindings.Bind(room);
    }

    sealed class Guest : Component
    {
        public string? Room { get; private set; }

        [Inject] void Construct(Room room) => Room = room.Name;
    }

    [Fact]
    public void Services_are_injected_before_creation_in_inactive_objects_and_copies_too()
    {
        // This object is inactive while the world is built and the copy does not exist yet, so
        // both depend on injection outside the ordinary start of a scene.
        var asleep = new SceneObject { Active = false, Components = { new NeedsClock() } };
        using var world = TestWorld.With(new SceneObject { Components = { new ClockInstaller() } }, asleep);
        asleep.SetActive(true);
        var copy = world.Scenes.Active.Create(new Template("copy", () => new SceneObject { Components = { new NeedsClock() } }));

        Assert.True(asleep.Require<NeedsClock>().HadClockWhenCreated);
        Assert.True(copy.Require<NeedsClock>().HadClockWhenCreated);
    }

    [Fact]
    public void Each_part_of_a_scene_can_have_its_own_instance_of_a_service()
    {
        static SceneObject Dungeon(string name)
        {
            var room = new Room(name);
            // The guest sits in a child and binds nothing itself, so it gets the room bound in the
            // scope above it. Without a scope for each dungeon, both rooms would be bound in one
            // place.
            return new SceneObject(name)
            {
                Components = { new ContainerScope(), room, new RoomInstaller(room) },
                Children = { new SceneObject { Components = { new Guest() } } },
            };
        }

        var (left, right) = (Dungeon("left"), Dungeon("right"));
        using var world = TestWorld.With(left, right);

        Assert.Equal("left", left.GetBelow<Guest>()!.Room);
        Assert.Equal("right", right.GetBelow<Guest>()!.Room);
    }

    sealed class Landlord : Component
    {
        public string? Rents { get; private set; }

        /// <summary>
        /// Reads guest.Room, which is null until the guest has had its own injection. The text
        /// "attic to a guest" therefore proves that the guest was completed first.
        /// </summary>
        [Inject] void Construct(Guest guest) => Rents = $"{guest.Room} to a guest";
    }

    sealed class LandlordInstaller(Landlord landlord, Guest guest, Room room) : Installer
    {
        public override void InstallBindings()
        {
            // The eager service is bound before the services it needs, so its creation cannot
            // simply follow the order of these lines.
            Bindings.Bind(landlord).Eagerly();
            Bindings.Bind(guest);
            Bindings.Bind(room);
        }
    }

    [Fact]
    public void An_eager_service_receives_services_that_are_ready_for_use()
    {
        var (landlord, guest, room) = (new Landlord(), new Guest(), new Room("attic"));
        using var world = TestWorld.With(new SceneObject { Components = { new LandlordInstaller(landlord, guest, room), landlord, guest, room } });

        Assert.Equal("attic to a guest", landlord.Rents);
    }

    interface ITool;
    sealed class Hammer : ITool;
    sealed class Saw : ITool;
    sealed class Needs : Component
    {
        [Inject] public IReadOnlyList<ITool> Tools { get; private set; } = null!;
        [Inject] public Hammer Hammer { get; private set; } = null!;
        /// <summary>
        /// No Clock is bound in the test that uses this, so the property stays null instead of the
        /// injection failing.
        /// </summary>
        [Inject(Optional = true)] public Clock? Clock { get; private set; }
    }

    [Fact]
    public void Services_of_one_contract_come_in_binding_order_with_one_instance_each()
    {
        var needs = new Needs();
        using var world = TestWorld.With(bindings =>
        {
            bindings.Bind<Saw>().As<ITool>();
            bindings.Bind<Hammer>().As<ITool>();
        }, new SceneObject { Components = { needs } });

        Assert.Equal([typeof(Saw), typeof(Hammer)], needs.Tools.Select(tool => tool.GetType()));
        // Hammer is bound as ITool but is also requested by its own type, and both ways must lead
        // to one instance.
        Assert.Same(needs.Hammer, needs.Tools[1]);
        Assert.Null(needs.Clock);
    }
}
