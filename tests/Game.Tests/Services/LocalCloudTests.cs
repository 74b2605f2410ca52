/*
 * Tests the local replacement for the cloud, which keeps accounts, documents and configs as JSON
 * files in folders. Each test gets a temporary folder with a few shipped files, and Start opens a
 * LocalCloud on it with the project "test", so its data lies under cloud/test. Starting again on
 * the same folder acts as a restart, and deleting device.json first acts as another device. The
 * tests change the shared connection while they run to make calls slow, failing or offline, and
 * they read or damage the stored files directly.
 */
using System.Text.Json.Nodes;

namespace Fenholt.Tests;

public sealed class LocalCloudTests : IDisposable
{
    readonly TempFolder _folder = new();
    readonly CloudConnection _connection = new();

    public LocalCloudTests()
    {
        // The template for new users. Where it says "someone", the tests expect the id of the
        // signed-in user, so "someone-1" becomes that id followed by "-1".
        _folder.Write("shipped/first-user.json", """
            { "uid": "someone", "sync_timestamp": 0.0, "user_progress": { "user_heroes": { "someone-1": { "type": "warrior" } } } }
            """);
        _folder.Write("shipped/balance/units.json", """{ "archer": { "max_hp": 50 } }""");
        _folder.Write("shipped/remote-config.json", """{ "config_version": 0.01, "draw_history": false }""");
    }

    public void Dispose() => _folder.Dispose();

    [Fact]
    public async Task Documents_keep_the_types_and_the_order_of_their_fields()
    {
        // A whole number of 18 digits held as a double. It must come back as a double and not as a
        // long, just like 0.0 below, while long.MaxValue has to stay an exact long.
        var stamp = double.Parse("202612312359599999");
        var fields = new FieldMap
        {
            ["whole"] = 3, ["largest"] = long.MaxValue, ["zero"] = 0.0, ["sync_timestamp"] = stamp, ["ratio"] = 0.1f, ["none"] = double.NaN,
            ["text"] = "\"ä\\", ["yes"] = true, ["null"] = null, ["time"] = new Timestamp(-5, 999_999_999),
            ["a/b.c d"] = new FieldMap { ["b"] = new[] { 1, 2 }, ["a"] = new List<object?> { null, new FieldMap() } },
        };
        var database = Start().App!.Database;

        await database.SetAsync("users", "me", fields, SetOptions.Overwrite);
        var read = (await database.GetAsync("users", "me"))!;

        // Compares the names in sequence, so a changed order of fields fails as well.
        Assert.Equal(fields.Keys, read.Keys);
        // Whole numbers come back as long and fractions as double. The float 0.1f is therefore
        // expected as its widened value, about 0.100000001, and not as 0.1.
        Assert.Equal([3L, long.MaxValue, 0.0, stamp, (double)0.1f, double.NaN], read.Values.Take(6));
        Assert.Equal(["\"ä\\", true, null, new Timestamp(-5, 999_999_999)], read.Values.Skip(6).Take(4));
        // A slash, dot or space in a field name is part of the name and does not lead into nested
        // maps.
        var inner = (FieldMap)read["a/b.c d"]!;
        Assert.Equal(["b", "a"], inner.Keys);
        Assert.Equal(new List<object?> { 1L, 2L }, inner["b"]);
        Assert.Equal(new List<object?> { null, new FieldMap() }, inner["a"]);
    }

    [Fact]
    public async Task Merging_replaces_only_the_given_fields_but_overwriting_replaces_all()
    {
        var database = Start().App!.Database;
        await database.SetAsync("users", "me", Map("""{ "a": { "b": 1, "list": [1, 2] }, "c": 3 }"""), SetOptions.Overwrite);

        await database.SetAsync("users", "me", Map("""{ "a": { "list": [9], "new": {} } }"""), SetOptions.MergeAll);
        // Maps are merged at every depth shown here, so "b" and "c" survive. Lists are values: [1,
        // 2] becomes [9] and is not joined with it.
        Assert.Equal("""{"a":{"b":1,"list":[9],"new":{}},"c":3}""", Stored("users/me.json"));

        await database.SetAsync("users", "me", Map("""{ "c": 4 }"""), SetOptions.Overwrite);
        Assert.Equal("""{"c":4}""", Stored("users/me.json"));
    }

    [Fact]
    public async Task Writes_keep_their_order_and_the_values_at_the_time_of_the_call()
    {
        var database = Start().App!.Database;
        var fields = new FieldMap { ["coins"] = 1 };
        _connection.Latency = TimeSpan.FromMilliseconds(100);
        // The first write gets 100 ms of latency and the second none. If the faster one overtook
        // it, the file would end with 1 coin instead of 2.
        var slow = database.SetAsync("users", "me", fields, SetOptions.Overwrite);
        _connection.Latency = TimeSpan.Zero;
        fields["coins"] = 2;
        var fast = database.SetAsync("users", "me", fields, SetOptions.MergeAll);
        // Changed after the second call. A write that read the map late would store 3, so each
        // call has to take its values when it is made.
        fields["coins"] = 3;

        // Blocks until the writes are on the disk, because the next line reads the file without
        // awaiting either task.
        Assert.True(database.WaitForPendingWrites(TimeSpan.FromSeconds(10)));
        Assert.Equal("""{"coins":2}""", Stored("users/me.json"));
        await Task.WhenAll(slow, fast);
    }

    [Fact]
    public async Task Each_kind_of_call_can_fail_separately()
    {
        var database = Start().App!.Database;
        _connection.FailNext = CloudCalls.Write;

        // The read neither fails nor uses up the failure meant for writes. A document that does
        // not exist gives null and no exception.
        Assert.Null(await database.GetAsync("users", "me"));
        await Assert.ThrowsAsync<CloudException>(() => database.SetAsync("users", "me", new FieldMap(), SetOptions.Overwrite));
        // FailNext covers a single call, so the same write succeeds the second time.
        await database.SetAsync("users", "me", new FieldMap(), SetOptions.Overwrite);
        _connection.IsOnline = false;
        await Assert.ThrowsAsync<CloudException>(() => database.GetAsync("users", "me"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("../accounts/me")]
    [InlineData("C:me")]
    public async Task An_id_cannot_point_outside_the_folder(string id) =>
        await Assert.ThrowsAsync<ArgumentException>(() => Start().App!.Database.GetAsync("users", id));

    [Fact]
    public void Answers_arrive_in_a_later_frame_on_the_main_thread()
    {
        using var world = new World(new WorldOptions());
        // This connection uses the world's NextFrame in place of the shared connection, so answers
        // wait for a step of the world.
        var database = Start(new CloudConnection(world.Tasks.NextFrame)).App!.Database;
        var (asked, answered, thread) = (0L, 0L, 0);
        world.Tasks.Post(async () =>
        {
            asked = world.Time.Frame;
            await database.GetAsync("users", "me");
            (answered, thread) = (world.Time.Frame, System.Environment.CurrentManagedThreadId);
        });

        world.Step(0);
        // Even when the work on the files is done, the answer stays out until another step: asked
        // in frame 1, answered still 0.
        database.WaitForPendingWrites(TimeSpan.FromSeconds(10));
        Assert.Equal((1, 0), (asked, answered));
        // Keeps stepping, because the number of frames until the answer depends on other threads.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            world.Step(0);
            return answered > 0;
        }, TimeSpan.FromSeconds(10)));
        Assert.Equal(System.Environment.CurrentManagedThreadId, thread);
    }

    [Fact]
    public async Task Only_a_linked_account_can_be_used_on_another_device()
    {
        var cloud = Start();
        var user = await cloud.App!.Auth.SignInAnonymouslyAsync();
        _connection.IsOnline = false;
        // The user is remembered in device.json, so a restart on the same device knows him without
        // a network.
        Assert.Equal(user, Start().App!.Auth.CurrentUser);
        _connection.IsOnline = true;

        Assert.NotEqual(user.UserId, (await StartOnAnotherDevice().App!.Auth.SignInAnonymouslyAsync()).UserId);

        // Linking keeps the anonymous user's id, so what is stored under it stays his.
        Assert.Equal(user.UserId, (await cloud.App.Auth.LinkAsync(await Credential(cloud))).UserId);
        // Synchronised folders may contain incomplete files and copies of conflicting ones.
        _folder.Write("cloud/test/accounts/aaa.json", "{ \"player\": \"A");
        _folder.Write("cloud/test/accounts/Ada (conflict of Ben).json", "{ \"player\": \"Ada\" }");
        // Neither the cut-off file nor the copy that also names Ada may change which account she
        // gets.
        var elsewhere = StartOnAnotherDevice();
        Assert.Equal(user.UserId, (await elsewhere.App!.Auth.SignInAsync(await Credential(elsewhere))).UserId);
        await Assert.ThrowsAsync<CloudException>(() => elsewhere.App.Auth.SignInAsync(new CloudCredential("made up")));
    }

    /// <summary>It may take days until a shared folder is the same on two computers.</summary>
    [Fact]
    public async Task A_player_gets_the_same_account_on_computers_that_are_not_synchronised_yet()
    {
        var cloud = Start();
        var home = await cloud.App!.Auth.SignInAsync(await Credential(cloud));
        // Takes away what the folder knows of Ada, and a new device has no memory of her either.
        // The same account can then only follow from her credential.
        Directory.Move(_folder["cloud"], _folder["not there yet"]);
        _folder.Write("cloud/test/accounts/aaa.json", "{ \"player\": \"Ben\" }");
        var elsewhere = StartOnAnotherDevice();
        Assert.Equal(home, await elsewhere.App!.Auth.SignInAsync(await Credential(elsewhere)));

        // Now a file names Ada under the id "aaa". It must not replace the account that she has
        // already.
        _folder.Write("cloud/test/accounts/aaa.json", "{ \"player\": \"Ada\" }");
        var third = StartOnAnotherDevice();
        Assert.Equal(home, await third.App!.Auth.SignInAsync(await Credential(third)));
    }

    [Fact]
    public async Task A_call_without_an_answer_fails_and_can_be_repeated_later()
    {
        var database = Start().App!.Database;
        (_connection.Patience, _connection.Latency) = (TimeSpan.FromSeconds(0.1), TimeSpan.FromSeconds(1));
        // The write needs 1 s but the connection gives up after 0.1 s, so the caller gets an
        // exception although the write still goes on.
        var waking = database.SetAsync("users", "me", Map("""{ "coins": 1 }"""), SetOptions.Overwrite);
        _connection.Latency = TimeSpan.Zero;
        // Fails without any latency of its own, because it has to wait behind the slow write for
        // longer than the patience allows.
        await Assert.ThrowsAsync<CloudException>(() => database.GetAsync("users", "me"));
        await Assert.ThrowsAsync<CloudException>(() => waking);

        _connection.Patience = TimeSpan.FromSeconds(10);
        FieldMap? saved = null;
        // Asks again for up to ten seconds. A refused call and a document that is not there yet
        // both lead to another try.
        for (var limit = DateTime.UtcNow.AddSeconds(10); saved is null && DateTime.UtcNow < limit; await Task.Delay(10))
        {
            try { saved = await database.GetAsync("users", "me"); }
            catch (CloudException) { }
        }
        Assert.Equal(1L, saved?["coins"]);
    }

    [Fact]
    public async Task The_user_gets_the_stored_document_with_the_current_configs()
    {
        var cloud = Start().App!;
        // Without a signed-in user there is no document to return.
        await Assert.ThrowsAsync<CloudException>(() => GetUser(cloud));
        var id = (await cloud.Auth.SignInAnonymouslyAsync()).UserId;

        var first = await GetUser(cloud);
        Assert.Equal(id, first["uid"]);
        Assert.Equal([$"{id}-1"], ((FieldMap)((FieldMap)first["user_progress"]!)["user_heroes"]!).Keys);
        // The configs are added to the answer and not saved with the user, so later changes of the
        // shipped balance reach him, as the 60 below shows.
        Assert.DoesNotContain("configs", Stored($"users/{id}.json"));

        await cloud.Database.SetAsync("users", id, new FieldMap { ["coins"] = 7 }, SetOptions.Overwrite);
        _folder.Write("shipped/balance/units.json", """{ "archer": { "max_hp": 60 } }""");
        Assert.Equivalent(Map("""{ "coins": 7, "configs": { "units": { "archer": { "max_hp": 60 } } } }"""), await GetUser(cloud));

        _folder.Write($"cloud/test/users/{id}.json", "{ \"coins\": 7");
        // An unreadable document gives an answer with nothing but the configs. It is not silently
        // replaced by a new user, which would lose the damaged file.
        Assert.Equal(["configs"], (await GetUser(cloud)).Keys);
        await cloud.Functions.CallAsync("setUserAside", new FieldMap());
        Assert.Equal(id, (await GetUser(cloud))["uid"]);
        // Setting the user aside keeps the damaged text unchanged in a numbered backup, and the
        // next getUser starts again from the template.
        Assert.Equal("{ \"coins\": 7", File.ReadAllText(_folder[$"cloud/test/users/{id}.json.bak-1"]));

        static async Task<FieldMap> GetUser(ICloudApp cloud) =>
            (FieldMap)(await cloud.Functions.CallAsync("getUser", new FieldMap { ["config_version"] = "0.02" }))!;
    }

    [Fact]
    public async Task Remote_values_apply_after_activation_and_report_later_changes()
    {
        using var cloud = Start();
        var config = cloud.App!.RemoteConfig;
        await config.SetDefaultsAsync(new Dictionary<string, object> { ["config_version"] = 0.5, ["UK"] = 0.1 });
        await config.FetchAsync();
        // Fetching alone changes nothing: the default 0.5 holds until activation brings the
        // shipped 0.01. "UK" is in no file and keeps its default.
        Assert.Equal("0.5", config.GetValue("config_version"));
        await config.ActivateAsync();
        Assert.Equal(("0.01", "0.1", "false"), (config.GetValue("config_version"), config.GetValue("UK"), config.GetValue("draw_history")));

        var update = new TaskCompletionSource<RemoteConfigUpdate>();
        // Uses TrySetResult because a second change event would make SetResult throw.
        config.Updated += (_, change) => update.TrySetResult(change);
        _folder.Write("cloud/test/remote-config.json", """{ "config_version": "0.07" }""");
        // Only the changed key is reported, although the new file also lacks "draw_history". The
        // new value can be read without another activation.
        Assert.Equal(["config_version"], (await update.Task.WaitAsync(TimeSpan.FromSeconds(10))).UpdatedKeys);
        Assert.Equal("0.07", config.GetValue("config_version"));
    }

    /// <summary>
    /// Signs in to the games platform as Ada and asks for a code. The platform has to be told to
    /// request server codes before one is fetched.
    /// </summary>
    static async Task<CloudCredential> Credential(LocalCloud cloud)
    {
        cloud.GamesPlatform.Player = "Ada";
        cloud.GamesPlatform.Initialize(requestIdToken: true, requestServerAuthCode: true);
        return new CloudCredential((await cloud.GamesPlatform.GetServerAuthCodeAsync())!);
    }

    /// <summary>
    /// Forgets the device but leaves the cloud folder, which both devices share.
    /// </summary>
    LocalCloud StartOnAnotherDevice()
    {
        File.Delete(_folder["device.json"]);
        return Start();
    }

    /// <summary>
    /// Opens another LocalCloud on the same folders, so what one instance stored is there for the
    /// next. Without an argument, all instances share one connection and its failures.
    /// </summary>
    LocalCloud Start(CloudConnection? connection = null)
    {
        var cloud = new LocalCloud(
            _folder["cloud"],
            _folder["shipped"],
            _folder["shipped-packs"],
            new ProtectedPreferences(_folder["device.json"]),
            connection ?? _connection);
        cloud.CreateApp(cloud.ReadOptions("""{ "project_id": "test" }"""));
        return cloud;
    }

    /// <summary>
    /// Parsing and writing again removes differences in white space but keeps the order of fields,
    /// so results compare with compact JSON.
    /// </summary>
    string Stored(string path) => JsonNode.Parse(File.ReadAllText(_folder["cloud/test/" + path]))!.ToJsonString();

    static FieldMap Map(string json) => CloudJson.Read(System.Text.Encoding.UTF8.GetBytes(json));
}
