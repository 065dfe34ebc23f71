// Runs ahead of the application, in browsers that are too old for it too: no modules and no syntax
// that such a browser could stumble over.
// biome-ignore-all lint/complexity/useArrowFunction: old browsers don't know arrow functions
(function () {
  var waiting = [];
  var isReady = false;
  var isListening = false;

  function flush() {
    var i;
    if (isReady) return;
    isReady = true;
    for (i = 0; i < waiting.length; i += 1) {
      waiting[i].callback.call(window, waiting[i].context);
    }
    waiting = [];
  }

  function flushWhenComplete() {
    if (document.readyState === 'complete') flush();
  }

  window.docReady = function (callback, context) {
    if (typeof callback !== 'function') {
      throw new TypeError('callback for docReady(fn) must be a function');
    }
    if (isReady) {
      setTimeout(function () {
        callback.call(window, context);
      }, 1);
      return;
    }
    waiting.push({ callback: callback, context: context });
    if (document.readyState === 'complete') {
      setTimeout(flush, 1);
    } else if (!isListening) {
      isListening = true;
      if (document.addEventListener) {
        document.addEventListener('DOMContentLoaded', flush);
        window.addEventListener('load', flush);
      } else {
        document.attachEvent('onreadystatechange', flushWhenComplete);
        window.attachEvent('onload', flush);
      }
    }
  };

  function add(parent, name, text) {
    var element = document.createElement(name);
    if (text) element.appendChild(document.createTextNode(text));
    parent.appendChild(element);
    return element;
  }

  function isTooOld() {
    // Without popovers menus open where nobody sees them.
    return /MSIE |Trident\//.test(navigator.userAgent) || !('popover' in document.body);
  }

  // Above the start-up picture, which stays for good where the application can't start.
  function addNotice(id, title) {
    var notice = add(document.body, 'div');
    notice.id = id;
    notice.style.cssText =
      'position:fixed;right:0;bottom:0;left:0;z-index:100000;padding:24px;text-align:center;' +
      'font:14px/1.6 sans-serif;color:#e6ecf3;background:#171e26';
    add(notice, 'div', title).style.fontSize = '24px';
    return notice;
  }

  function reload() {
    location.reload();
  }

  // Safari remembers, also after a reload, what did not come, until it is read in another way. A server may
  // have all browsers remember for a year that a file was missing.
  function loadAgain() {
    var files = document.querySelectorAll('link[href*="/assets/"], script[type="module"]');
    var answers = Array.from(files, function (file) {
      var address = file.href || file.src;
      return fetch(address)
        .then(function (answer) {
          return answer.ok ? answer : fetch(address, { cache: 'reload' });
        })
        .then(function (answer) {
          return answer.text();
        });
    });
    Promise.allSettled(answers).then(reload);
    setTimeout(reload, 5000);
  }

  if (document.addEventListener) {
    document.addEventListener(
      'error',
      function (event) {
        if (event.target !== document.querySelector('script[type="module"]')) return;
        var notice = addNotice('missing-script', 'Tarvex Pro could not be loaded');
        notice.setAttribute('role', 'alert');
        add(notice, 'div', 'Check your connection and try again.');
        var button = add(notice, 'button', 'Load again');
        button.style.cssText =
          'margin-top:16px;padding:8px 24px;border:1px solid;border-radius:6px;' +
          'font:inherit;color:inherit;background:none;cursor:pointer';
        button.onclick = loadAgain;
      },
      true,
    );
  }

  window.docReady(function () {
    if (!isTooOld()) return;
    if (window.console) console.log('NOT SUPPORTED BROWSER');

    var notice = addNotice('unsupported-browser', 'Your browser is out-of-date!');

    var subtitle = add(notice, 'div', 'Please ');
    subtitle.className = 'tvx-unsupported-browser-subtitle';
    var address = window.BROWSER_DOWNLOAD_URL;
    var link = add(subtitle, address ? 'a' : 'span', 'use a different browser');
    if (address) {
      link.href = address;
      link.target = '_blank';
      link.rel = 'noopener';
      link.style.color = 'inherit';
    }
    subtitle.appendChild(document.createTextNode(' to continue using Tarvex.'));
  });
})();
